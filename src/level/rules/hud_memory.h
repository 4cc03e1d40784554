#pragma once

#include <memory>
#include <string>
#include <utility>
#include <vector>

#include "runtime/instance.h"

// What the HUD shows and remembers from one frame to the next.
class HudMemory {
  OBJECT_PART(HudMemory)
  VARIABLE(bool, hud_term_monsterhp, false)
  VARIABLE(Sprite, hud_portrait, "spr_HUD_Zoz_default")
  VARIABLE(double, hud_image_index, 0)
  VARIABLE(double, hud_item_index, 0)
  VARIABLE(bool, hud_maniac_term, false)
  VARIABLE(ListRef, hud_key_custom, std::make_shared<List>())
  VARIABLE(bool, secretMessage, false)
  VARIABLE(double, secretMessageTimer, 0)
  VARIABLE(double, noise, 0)  // frame of the film grain

  // Frame of the glare on a cell whose thing was just picked up, -1 for none.
  struct PickupGlare {
    double melee = -1, fireball = -1, plasma = -1, shaft = -1, teleport = -1, sorcery = -1;
    double key_steel = -1, key_brass = -1, key_copper = -1;
  };
  PickupGlare hud_item_pickup;
  std::vector<std::pair<double, std::string>> inspector_array;  // depths and names of what lies under the cursor

  void run();
};
