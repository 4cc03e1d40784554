#pragma once

#include "enemies/slime_object.h"

// The spit of the nightmare and the nightmarish.
class SlimeNightmareObject : public SlimeObject {
  OBJECT(SlimeNightmareObject, "obj_SlimeNightmare", SlimeObject)
};
