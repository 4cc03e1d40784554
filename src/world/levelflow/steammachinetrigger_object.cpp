#include "world/levelflow/steammachinetrigger_object.h"

#include "level/controller_object.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "world/levelflow/arcade_void_object.h"
#include "world/levelflow/level_exit.h"

void SteammachinetriggerObject::begin_step() {
  if (global::gamemode_custommap) turn_into(*this, ArcadeVoidObject::type());
}

void SteammachinetriggerObject::touch_player(Instance&) {
  const ControllerObject* level = first<ControllerObject>();
  if (!level) return;
  if (!level->level_completed) finish_level();
  global::level_next = "rm_level_factory";
}
