#pragma once

#include "entities/entity_object.h"

// Where a map keeps values: e_number_value00 to 20 and e_string_value00 to 20.
class StorageEntity : public EntityObject {
  OBJECT(StorageEntity, "ent_storage", EntityObject)

  std::array<Value, 21> numbers = object_detail::filled<Value, 21>(0);
  std::array<Value, 21> strings = object_detail::filled<Value, 21>("");
  static inline const VariableDeclaration slots_declared_[] = {
      {type(), "e_number_value", &Self::numbers, {.digits = 2}},
      {type(), "e_string_value", &Self::strings, {.digits = 2}},
  };
};
