#include "core/cursor_name.h"
#include "core/game_time.h"
#include "runtime/sprites.h"
#include "world/props/interact_usable_object.h"

namespace {

// A fish in its bowl. It swims, and jumps for whoever asks it to.
class InteractFishSuperMansionObject : public InteractUsableObject {
  OBJECT(InteractFishSuperMansionObject, "obj_interact_fishSuperMansion", InteractUsableObject)
  CURSOR_NAME(89)

  void interaction_start() override { jumps_ = true; }
  void step() override {
    constexpr double first_of_the_jump = 7;
    const double frame = image_index + 0.25 * world_units();
    const bool over = frame >= (jumps_ ? sprites::frames(sprite_index) : first_of_the_jump);
    show_frame(over ? 0 : frame);
    if (over) jumps_ = false;
    if (!jumps_) interaction_check();
  }

 private:
  bool jumps_ = false;
};

}  // namespace
