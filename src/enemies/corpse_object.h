#pragma once

#include <string>

#include "enemies/soul.h"

// What is left of a monster. It keeps the soul until it is saved or destroyed.
class CorpseObject : public Instance {
  OBJECT(CorpseObject, "obj_corpse", Instance)
  CURSOR_NAME(soul_term ? name_of_souls : nameless)
  VARIABLE(std::string, e_name, "")
  VARIABLE(std::string, e_tag, "")
  VARIABLE(std::string, e_target, "")  // activated when the soul is saved or destroyed
  VARIABLE(double, timer, 0)           // units outside all playable zones
  VARIABLE(bool, soul_existence, true)
  VARIABLE(bool, soulSaved, false)
  VARIABLE_NOT_SAVED(bool, soul_term, false)    // the soul is to be seen in this frame
  VARIABLE(int, interaction_type, 5)  // the sign above it

  // What shadows are made of.
  Sprite shadow_sprite;
  double shadow_frame = 0;

  Emitter e_temp_emitter;  // the dead one's
  Soul soul;

  CorpseObject() { image_speed = 0; }

  void created() override;
  void step() override;
  void draw() override;
  void clean_up() override { soul.free(); }

  void free_soul();  // if it still holds one

  COLLISION("obj_weapon_projectile", touch_weapon);
  COLLISION("obj_cycler_diningChairF", touch_chair) { depth = other.depth - 1; }

 private:
  void do_corpse_events();  // the death animation is over
  void rise();

  double corpse_creation_time_ = 0;  // microseconds
};
