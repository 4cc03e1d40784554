#pragma once

#include <string>

#include "player/globals_player.h"
#include "runtime/instances.h"

// A rectangular zone that does something to whoever enters it. Its scale is its size.
class LegacyTriggerObject : public Instance {
  OBJECT(LegacyTriggerObject, "obj_legacy_trigger", Instance)
  VARIABLE(std::string, e_name, "")
  VARIABLE(std::string, e_tag, "")
  VARIABLE(bool, e_allowplayer, true)  // the player sets it off
  VARIABLE(bool, e_allowtele, true)    // also in teleport flight

  LegacyTriggerObject() { visible = false; }

 protected:
  bool lets_player_act() const { return e_allowplayer && (e_allowtele || !global::player_teleport); }
};
