#pragma once

#include "world/ways/legacy_trigger_object.h"

// Pushes whoever stands in it.
class TriggerPushObject : public LegacyTriggerObject {
  OBJECT(TriggerPushObject, "obj_trigger_push", LegacyTriggerObject)
  VARIABLE(int, push_direction, 0)  // 0 right, 1 down, 2 left, 3 up
  VARIABLE(double, push_speed, 1)   // pixels a unit
  VARIABLE(bool, e_allowmonsters, true)  // and snowmen
  VARIABLE(bool, e_allownpc, true)
  VARIABLE(bool, e_allowitems, true)  // and keys
  VARIABLE(bool, e_allowmisc, true)   // gibs and corpses
  VARIABLE(bool, e_allowprojectiles, false)

  TriggerPushObject() { e_allowtele = false; }
};
