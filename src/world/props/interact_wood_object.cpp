#include "core/cursor_name.h"
#include "entities/core/companion_wall.h"
#include "runtime/numbers.h"
#include "world/props/crumbling_prop.h"

namespace {

// A barricade of boards. It blocks the way until it is broken.
class InteractWoodObject : public CrumblingProp {
  OBJECT(InteractWoodObject, "obj_interact_wood", InteractObject)
  CURSOR_NAME(41)

  void begin_step() override { entity_solid_init(*this, is_destroyed() ? 0 : 1, depth, wall_); }
  void clean_up() override { entity_solid_init(*this, 0, depth, wall_); }

  TAKES_HITS {
    if (!is_destroyed() || hit.weapon.is<SlimeObject>()) crumble(hit);
  }

 private:
  void get_damage() override {
    show_frame(image_index + 1);
    constexpr Sound breaks[] = {"sound_FX_woodBreak1", "sound_FX_woodBreak2"};
    sound::play_at(x, y, chance::choose(breaks));
  }

  InstanceRef wall_;
};

}  // namespace
