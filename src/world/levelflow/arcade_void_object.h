#pragma once

#include <string>

#include "core/cursor_name.h"
#include "level/placement_flags.h"
#include "runtime/instances.h"

// The spinning hole that ends an arcade run.
class ArcadeVoidObject : public Instance {
  OBJECT(ArcadeVoidObject, "obj_arcadeVoid", Instance)
  CURSOR_NAME(171)
  VARIABLE(std::string, e_name, "")
  VARIABLE(std::string, e_tag, "")
  VARIABLE(double, void_rotation, 0)  // degrees
  PLACEMENT_FLAGS

  ArcadeVoidObject() { f_gamemode_story = false; }

  void begin_step() override { flags_check(*this); }
  void step() override;
  void draw() override {}  // the level draws it over the dark
  COLLISION("obj_Player", touch_player);
};
