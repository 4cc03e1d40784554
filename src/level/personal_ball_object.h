#pragma once

#include "runtime/instances.h"

// A memory that flies to the heart of the personal hell.
class PersonalBallObject : public Instance {
  OBJECT(PersonalBallObject, "obj_personal_ball", Instance)
};
