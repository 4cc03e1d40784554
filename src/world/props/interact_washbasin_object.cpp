#include "core/animation.h"
#include "core/cursor_name.h"
#include "runtime/numbers.h"
#include "runtime/sound.h"
#include "runtime/sprites.h"
#include "world/props/interact_usable_object.h"

namespace {

// A wash basin. Its tap can be turned at any time.
class InteractWashbasinObject : public InteractUsableObject {
  OBJECT(InteractWashbasinObject, "obj_interact_washbasin", InteractUsableObject)
  CURSOR_NAME(45)
  VARIABLE(bool, used, false)  // the water runs

  InteractWashbasinObject() { depth_offset = 4; }

  void interaction_start() override {
    used = !used;
    sound::play_at(x, y, "sound_FX_washbassinButton");
  }
  void step() override {
    constexpr double full_jet = 3, last_drops = 8;
    Super::step();
    if (used) {
      anim_loop(*this, 0.5, last_drops, full_jet);
    } else if (image_index > 0) {
      if (image_index < last_drops) image_index = last_drops;
      anim_loop(*this, 0.5, sprites::frames(sprite_index));
    }
    shadow_frame = image_index;
  }
};

// What runs from this one isn't water. Some were left running.
class InteractWashCursedObject : public InteractUsableObject {
  OBJECT(InteractWashCursedObject, "obj_interact_washCursed", InteractUsableObject)
  CURSOR_NAME(45)

  InteractWashCursedObject() { depth_offset = 4; }

  void created() override {
    Super::created();
    show_frame(chance::one_in(3));
  }
  void interaction_start() override {
    show_frame(image_index < 1);
    sound::play_at(x, y, "sound_FX_washbassinButton");
  }
};

}  // namespace
