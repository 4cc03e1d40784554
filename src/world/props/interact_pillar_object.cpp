#include "effects/legacy_particles.h"
#include "runtime/numbers.h"
#include "world/props/crumbling_prop.h"

namespace {

// A pillar. Broken to the core it still stands, and showers dust on whoever goes on hitting it.
class InteractPillarObject : public CrumblingProp {
  OBJECT(InteractPillarObject, "obj_interact_pillar", InteractObject)

  TAKES_HITS {
    if (hit.kind != Hit::blast || !is_destroyed()) crumble(hit);
  }

 private:
  void get_damage() override {
    if (!is_destroyed()) show_frame(image_index + 1);
    constexpr Sound breaks[] = {"sound_FX_rockBreak1", "sound_FX_rockBreak2", "sound_FX_rockBreak3"};
    sound::play_at(x, y, chance::choose(breaks));
    global::partsystem.emit(x + chance::whole(-8, 8), y - chance::whole(0, 80), pt_Concrete, 3, 5593441);
  }
};

}  // namespace
