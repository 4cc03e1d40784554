#include "core/animation.h"
#include "core/cursor_name.h"
#include "core/game_time.h"
#include "runtime/sound.h"
#include "runtime/sprites.h"
#include "world/props/interact_usable_object.h"

namespace {

class InteractToiletObject : public InteractUsableObject {
  OBJECT(InteractToiletObject, "obj_interact_toilet", InteractUsableObject)
  CURSOR_NAME(44)
  VARIABLE(bool, used, false)  // it flushes

  InteractToiletObject() { depth_offset = 4; }

  void interaction_start() override {
    used = true;
    sound::play_at(x, y, "sound_FX_toiletFlush");
  }
  void step() override {
    if (used)
      flush();
    else
      interaction_check();
  }

 private:
  // The water whirls twice.
  void flush() {
    constexpr double whirl_begins = 3, whirl_ends = 13;
    show_frame(image_index + 0.5 * world_units());
    if (!whirled_ && image_index >= whirl_ends) {
      whirled_ = true;
      show_frame(whirl_begins);
    } else if (image_index >= sprites::frames(sprite_index)) {
      whirled_ = used = false;
      show_frame(0);
    }
  }

  bool whirled_ = false;
};

// Whatever comes out of it stays out.
class InteractToiletCursedObject : public InteractUsableObject {
  OBJECT(InteractToiletCursedObject, "obj_interact_toiletCursed", InteractUsableObject)
  CURSOR_NAME(44)
  VARIABLE(bool, used, false)

  InteractToiletCursedObject() { depth_offset = 4; }

  void interaction_start() override {
    used = true;
    sound::play_at(x, y, "sound_FX_toiletCurse");
  }
  void step() override {
    if (!used) return interaction_check();
    anim_start(*this, 0.35, sprites::frames(sprite_index));
    shadow_frame = image_index;
  }
};

}  // namespace
