#pragma once

#include "player/pickable_object.h"
#include "runtime/sound.h"

// A key that opens doors of its colour. The player holds one of each colour; another stays on the floor until that
// one is used.
class KeyObject : public PickableObject {
  OBJECT(KeyObject, "obj_key", PickableObject)
  VARIABLE(int, key_color, 0xffffff)

  void created() override;
  void end_step() override;

  void pickup() override;
};
