#include "entities/targets.h"

#include "core/message_box.h"
#include "enemies/enemy_base_object.h"
#include "entities/core/instance_selectors.h"
#include "entities/core/searched_type.h"

namespace {

void activate_all_named(const ObjectType& type, std::string name) {  // a copy: entities may rewrite the one it came from
  if (name.empty()) return;
  for (Instance& instance : all(type)) {
    auto& entity = static_cast<EntityObject&>(instance);
    if (entity.e_name == name) entity.entity_activate();
  }
}

void destroy_all_named(const ObjectType& type, const std::string& name) {
  for (Instance& instance : all(type))
    if (has_name(instance, name)) instance.destroy();
}

}  // namespace

void entity_target_activation(const std::string& name) { activate_all_named(EntityObject::type(), name); }

void entity_target_activation(EntityObject& entity, const std::string& name) {
  const ObjectType* type = fired_type(entity, entity.e_sort_type);
  if (!type) return;
  if (!is_sorted(entity.selection())) return activate_all_named(*type, name);
  for (const InstanceRef& target : select_sorted(entity, entity.selection(), *type, name))
    if (Instance* instance = target.instance()) static_cast<EntityObject*>(instance)->entity_activate();
}

void entity_target_destroy(EntityObject& entity, const std::string& name) {
  if (entity.e_sort_type.empty()) return show_message_smart(missing_type_message(entity, ""));
  const ObjectType* type = searched_type(entity.e_sort_type);
  if (!type || name.empty()) return;
  if (is_sorted(entity.selection())) {
    for (const InstanceRef& target : select_sorted(entity, entity.selection(), *type, name))
      if (Instance* instance = target.instance()) instance->destroy();
  } else if (name == "!Any") {
    for (Instance& instance : all(*type)) instance.destroy();
  } else {
    const std::string kept = name;  // the entity may be among those that go
    destroy_all_named(*type, kept);
    if (type == &EntityObject::type()) destroy_all_named(EnemyBaseObject::type(), kept);
  }
}
