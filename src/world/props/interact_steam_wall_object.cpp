#include "player/hit.h"
#include "world/props/interact_object.h"
#include "world/walls/walls.h"

namespace {

// Machinery that fills a passage. Only lightning and explosions clear it away.
class InteractSteamWallObject : public InteractObject {
  OBJECT(InteractSteamWallObject, "obj_interact_steamWall", InteractObject)

  InteractSteamWallObject() { shadow_enable = false; }

  void begin_step() override {
    if (!std::exchange(stands_, true)) {
      CyclerwallSolidObject& wall = create<CyclerwallSolidObject>(x, y, depth - 1);
      wall.image_xscale = 4;
      wall.e_temp_owner = this;
      wall_ = wall;
    }
    if (Instance* wall = wall_.instance()) {  // also where a map moves it
      wall->x = x - 40;
      wall->y = y - 13;
    }
  }
  void clean_up() override {
    if (Instance* wall = wall_.instance()) wall->destroy();
  }
  TAKES_HITS {
    if (hit.kind != Hit::shaft && hit.kind != Hit::blast) return;
    sound::play("sound_FX_metalContainer");
    hit.weapon.destroy();
    destroy();
  }

 private:
  bool stands_ = false;
  InstanceRef wall_;
};

}  // namespace
