/*
 * Opens and closes a fridge door with two flags. A use sets used, step() then moves the door one
 * way or the other according to fridge_open, and the end of the movement clears used. Uses are
 * looked for only while the door rests.
 */
#include <algorithm>

#include "core/animation.h"
#include "core/cursor_name.h"
#include "core/game_time.h"
#include "runtime/sound.h"
#include "runtime/sprites.h"
#include "world/props/interact_usable_object.h"

namespace {

// A fridge. Its light is on while the door is open, from frame 2.
class InteractFridgeObject : public InteractUsableObject {
  OBJECT(InteractFridgeObject, "obj_interact_fridge", InteractUsableObject)
  CURSOR_NAME(59)
  VARIABLE(bool, used, false)  // the door moves
  VARIABLE(bool, fridge_open, false)

  InteractFridgeObject() { interaction_distance = 8; }

  void interaction_start() override { used = true; }
  void step() override {
    if (!used)
      interaction_check();
    else if (fridge_open)
      close();
    else
      open();
  }

 private:
  void open() {
    const double last = sprites::frames(sprite_index) - 1;
    // Capped at the last frame: with five frames the door takes eight units from 0 to 4.
    show_frame(std::min(image_index + 0.5 * world_units(), last));
    if (image_index < last) return;
    sound::play_at(x, y, "sound_FX_fridgeOpen");
    fridge_open = true;
    used = false;
    // Gives close() a fresh starting point, so its check for frame 1 doesn't compare with a frame
    // from an earlier closing.
    previous_ = last;
  }
  void close() {
    if (anim_check_frame(1, image_index, previous_)) sound::play_at(x, y, "sound_FX_fridgeClose");
    previous_ = image_index;
    show_frame(std::max(image_index - 0.5 * world_units(), 0.0));
    if (image_index <= 0) fridge_open = used = false;
  }

  double previous_ = 0;
};

}  // namespace
