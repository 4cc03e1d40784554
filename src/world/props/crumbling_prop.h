#pragma once

#include "enemies/slime_object.h"
#include "player/hit.h"
#include "runtime/sprites.h"
#include "world/props/interact_object.h"

// What breaks a frame at a time under the weapons of both sides, and at once in an explosion or by lightning. Teleballs
// bounce off it, and slime does it no harm. A class for its kinds to share, not an object type of its own.
class CrumblingProp : public InteractObject {
 public:
  bool is_destroyed() const { return image_index >= last_frame(); }

 protected:
  virtual void get_damage() = 0;  // one blow's worth

  void crumble(Hit& hit) {
    if (hit.kind == Hit::gore) return;
    if (hit.kind == Hit::teleball) return hit.bounce_off(*this);
    if (hit.weapon.is<SlimeObject>()) return hit.spend();
    const bool at_once = hit.kind == Hit::blast || hit.kind == Hit::shaft;
    if (!at_once && !hit.strikes_prop()) return;
    if (hit.kind == Hit::shaft) hit.spend();
    get_damage();
    if (at_once) show_frame(last_frame());
  }

 private:
  int last_frame() const { return sprites::frames(sprite_index) - 1; }
};
