#pragma once

#include "level/controller_object.h"

// The cell of the inventory shines up where something new was put.
using InventoryGlare = HudMemory::PickupGlare;
inline void glare_at(double InventoryGlare::*cell) {
  for (ControllerObject& level : all<ControllerObject>()) level.hud.hud_item_pickup.*cell = 0;
}
