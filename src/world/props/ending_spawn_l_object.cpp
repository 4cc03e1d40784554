#include "core/game_time.h"
#include "render/dev_lamps_object.h"
#include "runtime/draw.h"

namespace {

// Something appears in a red glow, and stays.
class EndingSpawnLObject : public Instance {
  OBJECT(EndingSpawnLObject, "obj_endingSpawnL", Instance)
  VARIABLE_NOT_SAVED(double, image_indexx, 0)

  void created() override { create_own_lamp<LightSmallDkredObject>(*this); }
  void step() override {
    constexpr double last_frame = 10;
    if (image_indexx <= last_frame) image_indexx += 0.2 * world_units();
  }
  void draw() override { draw::self_with(*this, sprite_index, image_indexx); }
};

}  // namespace
