#pragma once

#include "entities/entity_object.h"

// Where a map keeps values: e_number_value00 to 20 and e_string_value00 to 20.
class StorageEntity : public EntityObject {
  OBJECT(StorageEntity, "ent_storage", EntityObject)
  VARIABLES(Value, e_number_value0, 10, 0)  // …00 to 09
  VARIABLES(Value, e_number_value1, 10, 0)  // …10 to 19
  VARIABLE(Value, e_number_value20, 0)
  VARIABLES(Value, e_string_value0, 10, "")
  VARIABLES(Value, e_string_value1, 10, "")
  VARIABLE(Value, e_string_value20, "")
};
