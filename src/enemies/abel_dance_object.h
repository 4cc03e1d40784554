#pragma once

#include "core/cursor_name.h"
#include "runtime/sound.h"
#include "world/props/party.h"

// Abel dances. Join him, and it is a party. Come too close, and it is over.
class AbelDanceObject : public Instance {
  OBJECT(AbelDanceObject, "obj_abel_dance", Instance)
  CURSOR_NAME(24)
  VARIABLE_NOT_SAVED(int, interaction_type, 0)  // the sign above it
  VARIABLE_NOT_SAVED(double, image_indexx, 0)
  PART(Party, party)

  // What shadows are made of.
  Sprite shadow_sprite;
  double shadow_frame = 0;

  AbelDanceObject() { image_speed = 0; }

  void created() override;
  void draw() override;
  void clean_up() override { party.clear_away(); }

  COLLISION("obj_weapon_projectile", touch_weapon);
  COLLISION("obj_Player", touch_player);

 private:
  void leave(Sprite remains);

  Emitter emitter_;
};
