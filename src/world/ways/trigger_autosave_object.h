#pragma once

#include "core/saved_games.h"
#include "level/placement_flags.h"
#include "player/meters.h"
#include "world/ways/legacy_trigger_object.h"

// A place where the game saves by itself, once.
class TriggerAutosaveObject : public LegacyTriggerObject {
  OBJECT(TriggerAutosaveObject, "obj_trigger_autosave", LegacyTriggerObject)
  PLACEMENT_FLAGS

  void begin_step() override { flags_check(*this); }

  COLLISION("obj_Player", touch_player);
};

inline void TriggerAutosaveObject::touch_player(Instance&) {
  if (lets_player_act() && player_alive() && request_save(autosave_slot)) destroy();
}
