#pragma once

#include "core/ambient_loop.h"
#include "core/kinds.h"
#include "world/props/interact_usable_object.h"

// A fireplace. The player can light it, but not put it out.
class InteractFireplaceObject : public InteractUsableObject {
  OBJECT(InteractFireplaceObject, "obj_interact_fireplace", InteractUsableObject)
  CURSOR_NAME(58)
  VARIABLE(Sound, sound_fireplace_start, "sound_FX_fireplace")
  VARIABLE(bool, fireplace_activated, false)  // it burns; maps may light it and put it out
  VARIABLE(int, fireplace_color_light, 0x0fd2fa)
  VARIABLE(int, fireplace_color_bloom, 0xaff0ff)

  void fireplace_deactivate();

  void created() override;
  void interaction_start() override;
  void step() override;
  void clean_up() override { emitter_.free(); }

 private:
  Emitter emitter_;
  AmbientLoop fire_;
};

KIND(InteractFireplaceCursedObject, "obj_interact_fireplace_cursed", InteractFireplaceObject,
     sound_fireplace_start = "sound_FX_fireplaceCursed", fireplace_color_light = fireplace_color_bloom = 255)
