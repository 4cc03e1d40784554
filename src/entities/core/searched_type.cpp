#include "entities/core/searched_type.h"

#include "core/message_box.h"
#include "entities/core/tiled_parse_object.h"

const ObjectType* searched_type(std::string_view sort_type) {
  if (sort_type == "!Entity") return &EntityObject::type();
  return ObjectType::named(tiled_parse_object(sort_type));
}

const ObjectType* fired_type(const EntityObject& entity, std::string_view sort_type) {
  if (sort_type.empty()) {
    show_message_smart(missing_type_message(entity, sort_type));
    return nullptr;
  }
  const ObjectType* type = searched_type(sort_type);
  return type && type->is(EntityObject::type()) ? type : &EntityObject::type();
}

std::string missing_type_message(const EntityObject& entity, std::string_view sort_type) {
  return "ERROR! '" + std::string(sort_type) + "' asset can not be found for " + entity.object_type().name() +
         " in position x: " + text_of(entity.x) + "; y: " + text_of(entity.y);
}
