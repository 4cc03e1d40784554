#pragma once

#include "level/controller_object.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "player/meters.h"
#include "runtime/instances.h"
#include "world/levelflow/arcade_void_object.h"
#include "world/levelflow/level_exit.h"

// The steam machine carries whoever steps on it to the factory.
class SteammachinetriggerObject : public Instance {
  OBJECT(SteammachinetriggerObject, "obj_steammachinetrigger", Instance)
  SteammachinetriggerObject() { visible = false; }

  // Also a map that wants the rules of the story has its way out.
  void begin_step() override {
    if (!global::gamemode_custommap) return;
    static_cast<ArcadeVoidObject&>(turn_into(*this, ArcadeVoidObject::type())).f_gamemode_story = true;
  }

  COLLISION("obj_Player", touch_player) {
    if (global::gamemode_custommap) return finish_run();  // it came up under their feet and is no hole yet
    const ControllerObject* level = first<ControllerObject>();
    if (!level || !player_alive()) return;
    if (!level->level_completed) finish_level();
    global::level_next = "rm_level_factory";
  }
};
