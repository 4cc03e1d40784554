#include "core/animation.h"
#include "runtime/instances.h"
#include "runtime/sprites.h"

namespace {

// The end of a belt. What lies on the belt is carried by a push zone.
class ConveyorRollerObject : public Instance {
  OBJECT(ConveyorRollerObject, "obj_conveyor_roller", Instance)

  ConveyorRollerObject() { image_speed = 0; }

  void step() override {
    anim_loop(*this, 1, sprites::frames(sprite_index));
  }
};

}  // namespace
