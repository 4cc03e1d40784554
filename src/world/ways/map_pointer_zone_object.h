#pragma once

#include "core/globals_game.h"
#include "level/controller_object.h"
#include "runtime/draw.h"
#include "runtime/instances.h"

// Ties a part of the level to its place on the paper map, which shows the player only where such a zone is.
class MapPointerZoneObject : public Instance {
  OBJECT(MapPointerZoneObject, "obj_map_pointer_zone", Instance)
  VARIABLE(double, x1, 0)  // on the paper map
  VARIABLE(double, y1, 0)
  VARIABLE(double, x2, 320)
  VARIABLE(double, y2, 240)
  VARIABLE(bool, collied, false)  // the player is in it

  // Developers see it over the level, but under what the level's controller draws.
  void created() override {
    const ControllerObject* level = first<ControllerObject>();
    depth = level ? level->depth + 1 : -y - 500;
  }

  void begin_step() override { collied = false; }

  // For developers.
  void draw() override {
    if (global::developer) draw::self(*this);
  }

  COLLISION("obj_Player", touch_player) { collied = true; }
};
