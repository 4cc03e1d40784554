#pragma once

#include "runtime/instances.h"

// The beating heart of the personal hell.
class PersonalHeartObject : public Instance {
  OBJECT(PersonalHeartObject, "obj_personal_heart", Instance)
};
