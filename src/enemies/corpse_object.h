#pragma once

#include <string>

#include "player/weapon_projectile_object.h"
#include "runtime/instances.h"
#include "runtime/sound.h"

// What is left of a monster. It keeps the soul, which sorcery shows: the player may save or destroy it.
class CorpseObject : public Instance {
  OBJECT(CorpseObject, "obj_corpse", Instance)
  VARIABLE(std::string, e_name, "")
  VARIABLE(std::string, e_tag, "")
  VARIABLE(std::string, e_target, "")  // activated when the soul is saved or destroyed
  VARIABLE(double, timer, 0)  // units outside all playable zones
  VARIABLE(bool, soul_existence, true)
  VARIABLE(bool, soulSaved, false)
  VARIABLE_NOT_SAVED(bool, soul_term, false)  // the soul is to be seen in this frame
  VARIABLE_NOT_SAVED(int, interaction_type, 5)  // the sign above it

  // What shadows are made of.
  Sprite shadow_sprite;
  double shadow_frame = 0;

  Emitter e_temp_emitter;  // the dead one's
};
