#pragma once

#include <string>

#include "core/cursor_name.h"
#include "level/placement_flags.h"
#include "runtime/instances.h"

// A sigil on the floor: here the player can save, and is protected for a moment afterwards.
class SigilObject : public Instance {
  OBJECT(SigilObject, "obj_sigil", Instance)
  CURSOR_NAME(28)
  VARIABLE(std::string, e_name, "")
  VARIABLE(std::string, e_tag, "")
  PLACEMENT_FLAGS
  VARIABLE(int, interaction_type, 4)  // the sign above it

  SigilObject() { image_speed = 0; }

  void created() override { depth = -y + 32; }
  void begin_step() override { flags_check(*this); }
  void step() override;

  void destroy();  // in smoke and sparks: late laps of the deathrun save here only once
};
