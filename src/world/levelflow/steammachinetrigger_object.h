#pragma once

#include "runtime/instances.h"

// The steam machine carries whoever steps on it to the factory.
class SteammachinetriggerObject : public Instance {
  OBJECT(SteammachinetriggerObject, "obj_steammachinetrigger", Instance)
  SteammachinetriggerObject() { visible = false; }

  void begin_step() override;
  COLLISION("obj_Player", touch_player);
};
