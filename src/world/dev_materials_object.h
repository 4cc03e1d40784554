#pragma once

#include <array>

#include "runtime/instances.h"
#include "runtime/sound.h"

// The floor under the player's feet: what steps sound like.
class DevMaterialsObject : public Instance {
  OBJECT(DevMaterialsObject, "obj_dev_materials", Instance)

  std::array<Sound, 4> snd{"snd_step_stone1", "snd_step_stone2", "snd_step_stone3", "snd_step_stone4"};
};
