#include "entities/core/programming.h"

#include <optional>

#include "core/message_box.h"
#include "core/preferences.h"
#include "enemies/corpse_object.h"
#include "enemies/enemy_object.h"
#include "enemies/monster_lantern_object.h"
#include "enemies/monster_phantom_object.h"
#include "enemies/monster_snowman_object.h"
#include "enemies/monster_spawn_claudia_object.h"
#include "enemies/npc_object.h"
#include "enemies/soul_object.h"
#include "entities/core/digits.h"
#include "entities/core/instance_selectors.h"
#include "entities/core/searched_type.h"
#include "entities/core/variable_access.h"
#include "level/editor_markers.h"
#include "level/new_game.h"
#include "player/globals_inventory.h"
#include "player/item_object.h"
#include "player/player_object.h"
#include "runtime/numbers.h"
#include "world/ways/put_elsewhere.h"

namespace {

// Whom a text means that is written as a direction: the player, or by the first letter a monster, an item, a corpse
// or a soul; else an entity.
const Instance* somebody(const std::string& text) {
  if (text == "!Player") return first<PlayerObject>();
  const std::string name = text.substr(std::min<std::size_t>(1, text.size()));
  switch (text.empty() ? '\0' : text.front()) {
    case '~': return newest_named(EnemyBaseObject::type(), name);
    case '*': return newest_named(ItemObject::type(), name);
    case '#': return newest_named(CorpseObject::type(), name);
    case '^': return newest_named(SoulObject::type(), name);
    default: return newest_named(EntityObject::type(), text);
  }
}

// A direction as it is written into each instance. `known` is false for a text that means nobody.
struct Direction {
  explicit Direction(const Value& value) : value(value), target(value.is_text() ? somebody(value.as_text()) : nullptr) {}
  bool known() const { return target || !value.is_text(); }
  Value from(const Instance& instance) const {
    return target ? Value(direction_to(instance.x, instance.y, target->x, target->y)) : value;
  }
  const Value& value;
  const Instance* target;
};

void choose_new_weapon(const std::string& global) {
  using namespace ::global;
  if (global == "inventory_shaft" && inventory_shaft > 0 && !inventory_fireball && !inventory_melee && !inventory_plasma)
    current_spell = weapon_slot::shaft;
  if (global == "inventory_fireball" && inventory_fireball) current_spell = weapon_slot::fireball;
  if (global == "inventory_plasma" && inventory_plasma) current_spell = weapon_slot::plasma;
  if (global == "mod_melee_knife" && mod_melee_knife) mod_melee_current = melee_weapon::knife;
  if (global == "mod_melee_needles" && mod_melee_needles) mod_melee_current = melee_weapon::needles;
  if (global == "mod_melee_wrench" && mod_melee_wrench) mod_melee_current = melee_weapon::wrench;
}

// Thousands of activations may nest, also by "!Activate": what that doesn't need isn't inlined and takes no stack.
[[gnu::noinline]] void write_global(const EntityObject& entity, const std::string& path, const ListPlace& place, const Value& value) {
  keep_for_next_game(path.substr(0, path.find('.')));
  const auto write = [&] { write_variable(entity, variables::Holder::globals(), path, place, value); };
  if (globals::traits(path).of_player)
    config_let_map_change(write);
  else
    write();
  if (path == "developer")
    debug_set_visibility(value.is_text() ? number_of_digits(value.as_text()).value_or(0) > 0.5 : value.truth());
  choose_new_weapon(path);
}

void write_instance(const EntityObject& entity, Instance& instance, const std::string& path, const ListPlace& place,
                    const Value& value) {
  write_variable(entity, instance, path, place, value);
  if (path == "x" || path == "y") forget_way_here(instance);
}

[[gnu::noinline]] void write_player(const EntityObject& entity, const std::string& path, const ListPlace& place, const Value& value) {
  if (path != "direction") {
    for (PlayerObject& player : all<PlayerObject>()) write_instance(entity, player, path, place, value);
    return;
  }
  const Direction direction(value);
  if (!direction.known()) return;
  for (PlayerObject& player : all<PlayerObject>())
    write_variable(entity, player, path, place, direction.from(player));
}

// These deaths aren't the player's.
void die(EnemyBaseObject& creature, double hit_points) {
  constexpr double torn_apart = -666;
  if (hit_points == 0) return creature.monster_death();
  if (hit_points <= torn_apart) return creature.monster_telefrag();
  creature.monster_death_violent();
}

void set_hit_points(Instance& instance, const Value& value) {
  instance.set("monster_hp", value);
  const double hit_points = value.number();
  if (!(hit_points <= 0)) return;
  if (instance.is<MonsterLanternObject>() || instance.is<MonsterPhantomObject>()) return instance.destroy();
  if (auto* spawn = instance.as<MonsterSpawnClaudiaObject>()) return spawn->kill();
  if (auto* snowman = instance.as<MonsterSnowmanObject>()) return snowman->explode();
  if (auto* creature = instance.as<EnemyBaseObject>()) die(*creature, hit_points);
}

bool has_hit_points(const ObjectType& type) {
  return type.is(EnemyBaseObject::type()) || type.is(MonsterSnowmanObject::type());
}

// What a target name selects, to be written one after another; a write may remove the next.
[[gnu::noinline]] Selected targets_of(const EntityObject& entity, const ObjectType& type, const std::string& target) {
  if (target != "!Any" || is_sorted(entity.selection)) return selected_by(entity, entity.selection, type, target);
  Selected selected;
  for (Instance& instance : all(type)) selected.emplace_back(instance);
  return selected;
}

template <class Act>
void for_each_target(const Selected& targets, Act&& act) {
  for (const InstanceRef& target : targets)
    if (Instance* instance = target.instance()) act(*instance);
}

void write_hit_points(const EntityObject& entity, const ObjectType& type, const std::string& target, Value value) {
  if (value.is_text()) {
    const std::optional<double> number = number_of_digits(value.as_text());
    if (!number) return;
    value = *number;
  }
  const auto write = [&](Instance& instance) { set_hit_points(instance, value); };
  if (is_sorted(entity.selection)) {
    if (has_hit_points(type)) for_each_target(select_sorted(entity, entity.selection, type, target), write);
    return;
  }
  // By name everybody who can be killed is meant, whatever type is searched.
  for (const ObjectType* killable : {&EnemyObject::type(), &NPCObject::type()})
    for (Instance& creature : all(*killable))
      if (static_cast<EnemyBaseObject&>(creature).e_name == target) write(creature);
}

[[gnu::noinline]] void write_instances(const EntityObject& entity, const ObjectType& type, const std::string& target,
                     const std::string& path, const ListPlace& place, const Value& value) {
  if (path == "monster_hp") return write_hit_points(entity, type, target, value);
  if (path == "direction") {
    const Direction direction(value);
    if (!direction.known()) return;
    return for_each_target(targets_of(entity, type, target), [&](Instance& instance) {
      write_variable(entity, instance, path, place, direction.from(instance));
    });
  }
  for_each_target(targets_of(entity, type, target),
                  [&](Instance& instance) { write_instance(entity, instance, path, place, value); });
}

void activate_targets(const EntityObject& entity, const ObjectType& type, const std::string& target,
                      const Value& value) {
  if (!value.is_numeric() || !value.truth()) return;
  for_each_target(targets_of(entity, type, target), [](Instance& instance) {
    if (auto* activated = instance.as<EntityObject>()) activated->entity_activate();
  });
}

// The type that is searched, or a message.
[[gnu::noinline]] const ObjectType* type_or_message(const EntityObject& entity, std::string_view sort_type) {
  const ObjectType* type = sort_type.empty() ? nullptr : searched_type(sort_type);
  if (!type) report_recoverable_fault(missing_type_message(entity, sort_type));
  return type;
}

void grab(EntityObject& entity, const std::string& target, const std::string& path, const Selection& selection,
          const ListPlace& place) {
  const ObjectType* type = type_or_message(entity, selection.type);
  if (!type) return;

  const auto read = [&](Instance& instance) {
    if (!read_variable(entity, instance, path, place, entity.e_temp_output)) return false;
    entity.e_temp_who_grabbed = "ref " + std::to_string(instance.id());
    return true;
  };
  if (target == "!Player") {
    for (PlayerObject& player : all<PlayerObject>()) read(player);
  } else if (target == "!Global") {
    if (read_variable(entity, variables::Holder::globals(), path, place, entity.e_temp_output))
      entity.e_temp_who_grabbed = "!Global";
  } else if (is_sorted(selection)) {
    // One is read, also where several could be written.
    if (Instance* instance = select_one(entity, selection, *type, target)) read(*instance);
  } else if (!path.empty()) {
    for (const ObjectType* searched : {type, static_cast<const ObjectType*>(&EnemyBaseObject::type())})
      for (const InstanceRef& found : all_named(*searched, target))
        if (read(*found.instance())) return;
  }
}

}  // namespace

void entity_target_programmation(EntityObject& entity, std::string target, std::string path, Value value) {
  const ObjectType* type = type_or_message(entity, entity.selection.type);
  if (!type) return;
  if (value.is_text() && value.as_text() == "!null") value = "";
  const ListPlace place(entity.e_array_1st_dim, entity.e_array_2nd_dim);
  if (target == "!Player") return write_player(entity, path, place, value);
  if (target == "!Global") return write_global(entity, path, place, value);
  if (path == "!Activate") return activate_targets(entity, *type, target, value);
  write_instances(entity, *type, target, path, place, value);
}

void entity_target_grab(EntityObject& entity, const std::string& target, const std::string& path) {
  grab(entity, target, path, entity.selection, ListPlace(entity.e_array_1st_dim, entity.e_array_2nd_dim));
}

void entity_target_grab_second(EntityObject& entity, const std::string& target, const std::string& path, int index1,
                               int index2) {
  grab(entity, target, path, entity.second_selection, ListPlace(index1, index2));
}

void write_output(EntityObject& entity, const Value& result) {
  if (!entity.e_output_target.empty() && !entity.e_output_parm.empty())
    entity_target_programmation(entity, entity.e_output_target, entity.e_output_parm, result);
}
