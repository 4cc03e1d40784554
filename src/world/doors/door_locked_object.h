#pragma once

#include "runtime/instances.h"

// A door that never opens: part of the wall's picture, and a rattle when somebody tries it.
class DoorLockedObject : public Instance {
  OBJECT(DoorLockedObject, "obj_door_locked", Instance)
  VARIABLE(int, interaction_type, 7)

  void created() override { depth = -y; }
  void step() override;
};
