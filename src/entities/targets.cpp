#include "entities/targets.h"

#include "core/game_centre.h"
#include "core/message_box.h"
#include "enemies/enemy_base_object.h"
#include "entities/core/instance_selectors.h"
#include "entities/core/searched_type.h"
#include "runtime/collision.h"
#include "runtime/dialog.h"
#include "runtime/error.h"
#include "runtime/numbers.h"

namespace {

// The list is complete before the first of them acts; one that has gone by its turn is left out. Where thousands nest,
// one refusal stands for all that would follow.
void activate(const Selected& targets) {
  for (const InstanceRef& target : targets) {
    const bool is_last = EntityObject::frame_is_full();
    if (Instance* instance = target.instance()) static_cast<EntityObject*>(instance)->entity_activate();
    if (is_last) return;
  }
}

// All goes as it is asked for but the game itself: a map's typo must not end the program.
void destroy_one(Instance& instance) {
  if (&instance == game_centre())
    debug::log("WARNING! A map asked to destroy the game controller");
  else
    instance.destroy();
}

void destroy_all_named(const ObjectType& type, const std::string& name) {
  for (Instance& instance : all(type))
    if (has_name(instance, name)) destroy_one(instance);
}

}  // namespace

void entity_target_activation(const std::string& name) { activate(EntityDirectory::named(EntityObject::type(), name)); }

void entity_target_activation(EntityObject& entity, const std::string& name) {
  const ObjectType* type = fired_type(entity, entity.selection.type);
  if (type) activate(selected_by(entity, entity.selection, *type, name));
}

void entity_target_destroy(EntityObject& entity, std::string name) {
  if (entity.selection.type.empty()) return show_message_smart(missing_type_message(entity, ""));
  const ObjectType* type = searched_type(entity.selection.type);
  if (!type || name.empty()) return;
  if (is_sorted(entity.selection)) {
    for (const InstanceRef& target : select_sorted(entity, entity.selection, *type, name))
      if (Instance* instance = target.instance()) destroy_one(*instance);
  } else if (name == "!Any") {
    for (Instance& instance : all(*type)) destroy_one(instance);
  } else {
    destroy_all_named(*type, name);
    if (type == &EntityObject::type()) destroy_all_named(EnemyBaseObject::type(), name);
  }
}

double distance_from_here_to_object(const Instance& here, const Instance* target, bool between_places) {
  if (!target) throw Error("Can't calculate distance to \"noone\"!");
  if (target->gone()) throw Error("Can't calculate distance to \"" + target->object_type().name() + "\"!");
  return between_places ? distance_between(here.x, here.y, target->x, target->y)
                        : collision::gap(*target, here.x, here.y);
}

double distance_from_here_to_object(const Instance& here, const ObjectType& target, bool between_places) {
  const Instance* found = first(target);
  if (!found) throw Error("Can't find instance of \"" + target.name() + "\"!");
  return distance_from_here_to_object(here, found, between_places);
}
