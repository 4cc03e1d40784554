#include "save/saved_type.h"

#include <algorithm>
#include <memory>

#include "enemies/monster_lost_object.h"
#include "entities/entity_object.h"
#include "save/room_entities.h"
#include "save/room_instances.h"

namespace {

double amount(const Tracked<Sprite>& picture) { return picture().key(); }
double amount(double value) { return value; }

void put(Tracked<Sprite>& field, double key) { field = Sprite::with_key(static_cast<std::uint32_t>(key)); }
void put(Tracked<double>& field, double value) { field = value; }
template <class T>
void put(T& field, double value) { field = static_cast<T>(value); }

template <auto member>
constexpr Look look(std::string_view name) {
  return {name, [](const Instance& thing) { return amount(thing.*member); },
          [](Instance& thing, double value) { put(thing.*member, value); }};
}

#define LOOK(name) look<&Instance::name>(#name)

// A picture that runs by itself is at no frame of its own.
constexpr Look frame{"image_index", [](const Instance& thing) { return thing.image_speed == 0 ? thing.image_index : 0; },
                     [](Instance& thing, double value) { thing.image_index = value; }};

// The lost ones number themselves as they are made.
bool is_given_anew(const ObjectType& type, std::string_view variable) {
  return variable == "index" && type.is(MonsterLostObject::type());
}

const SnapshotKind* kind_of(const ObjectType& type) {
  const bool is_entity = type.is(EntityObject::type());
  const std::vector<SnapshotKind>& kinds = is_entity ? entity_kinds() : instance_kinds();
  const auto found = std::ranges::find_if(kinds, [&](const SnapshotKind& kind) {
    return kind.type && (is_entity ? kind.type == &type : type.is(*kind.type));
  });
  return found == kinds.end() ? nullptr : &*found;
}

SavedType describe(const ObjectType& type) {
  SavedType saved{.kind = kind_of(type), .members = {}, .looks = {}, .variables = {}};
  const auto is_told = [&](std::string_view name) {
    return std::ranges::any_of(saved.members, [&](const auto& member) { return member.key->variable == name; });
  };
  if (saved.kind)
    for (const SnapshotKey& key : saved.kind->keys)
      if (!key.only || key.only == &type) saved.members.push_back({&key, type.variable(key.variable)});
  for (std::size_t i = 0; i < look_count; ++i)
    if (!is_told(all_looks[i].name)) saved.looks.push_back(i);
  // Nobody finds the one again that a variable points to.
  for (const DeclaredVariable* variable : type.variables())
    if (variable->saved && !is_told(variable->name) && !is_given_anew(type, variable->name) &&
        variable->kind != FieldKind::instance)
      saved.variables.push_back(variable);
  return saved;
}

}  // namespace

constexpr std::array<Look, look_count> all_looks{
    LOOK(depth),       LOOK(visible),     LOOK(solid),       LOOK(image_xscale), LOOK(image_yscale), LOOK(image_angle),
    frame,             LOOK(image_speed), LOOK(image_alpha), LOOK(image_blend),  LOOK(sprite_index), LOOK(mask_index),
    LOOK(direction),   LOOK(speed),       LOOK(friction),    LOOK(z),            LOOK(height)};

const SavedType& SavedType::of(const ObjectType& type) {
  static std::vector<std::unique_ptr<const SavedType>> known(ObjectType::all().size());
  std::unique_ptr<const SavedType>& saved = known[type.first()];
  if (!saved) saved = std::make_unique<const SavedType>(describe(type));
  return *saved;
}
