#include "save/room_entities.h"

#include <algorithm>

#include "core/variable_notes.h"
#include "entities/entity_object.h"
#include "entities/motion/movement_entity.h"

namespace {

// The order in which files list them. Types that came later follow by themselves.
constexpr const char* first_types[] = {
    "ent_activator", "ent_breakable", "ent_button", "ent_calculator", "ent_changelevel", "ent_cinematic",
    "ent_comparator", "ent_console", "ent_constant", "ent_counter", "ent_decor", "ent_destroyer", "ent_dialogue",
    "ent_dice", "ent_display", "ent_door", "ent_event", "ent_fade", "ent_fog", "ent_forceload_area",
    "ent_forceload_type", "ent_grabber", "ent_hurt", "ent_interact", "ent_keycheck", "ent_light", "ent_log",
    "ent_movement", "ent_multidestroyer", "ent_multimanager", "ent_multiprogrammer", "ent_node", "ent_prefaber",
    "ent_observer", "ent_operator", "ent_portal", "ent_programmer", "ent_randomizer", "ent_reader", "ent_rotating",
    "ent_save", "ent_secret", "ent_sequencer", "ent_sound", "ent_sound_3d", "ent_spawner", "ent_storage", "ent_switch",
    "ent_tick", "ent_trigger", "ent_waypoint", "ent_window", "ent_writer",
};

bool is_later_type(std::string_view name) { return std::ranges::find(first_types, name) == std::end(first_types); }

// Their scale is the size of their area.
constexpr std::string_view areas[] = {"ent_forceload_area", "ent_prefaber", "ent_secret", "ent_trigger"};

SnapshotKind describe(const std::string& name) {
  SnapshotKind kind{name, ObjectType::named(name), {}};
  if (!kind.type) return kind;
  if (is_later_type(name) || std::ranges::find(areas, name) != std::end(areas))
    kind.keys = {{"image_xscale"}, {"image_yscale"}};
  for (const DeclaredVariable* variable : kind.type->variables())
    if (variable->saved)
      kind.keys.push_back({.name = variable->name,
                           .may_be_missing = is_noted(variable_notes::saves_may_lack, *kind.type, variable->name)});
  kind.left_out = [type = kind.type](const Instance& entity) { return &entity.object_type() != type; };
  return kind;
}

}  // namespace

const std::vector<SnapshotKind>& entity_kinds() {
  static const std::vector<SnapshotKind> kinds = [] {
    std::vector<SnapshotKind> all;
    for (const char* type : first_types) all.push_back(describe(type));
    for (const ObjectType* type : ObjectType::all())
      if (type->is(EntityObject::type()) && type != &EntityObject::type() && is_later_type(type->name()))
        all.push_back(describe(type->name()));
    return all;
  }();
  return kinds;
}

Value game_nsave_room_entities() {
  for (MovementEntity& movement : all<MovementEntity>()) movement.note_way();
  Value snapshot = Value::record();
  write_kinds(*snapshot.as_record(), entity_kinds(), Ages::matter);
  return snapshot;
}

bool game_nload_room_entities(const Value& snapshot, SaveOrigin origin) {
  const Record* kinds = snapshot.as_record();
  return kinds && read_kinds(*kinds, entity_kinds(), origin, Ages::matter, destroy_all<EntityObject>);
}
