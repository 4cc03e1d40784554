/*
 * Has a frog die from a single hit and puts an entity in its place that plays the remains. Both
 * ways of dying meet in kill(), but only some hits earn the achievement.
 */
#include "core/achievements.h"
#include "core/cursor_name.h"
#include "effects/legacy_particles.h"
#include "entities/world/interact_entity.h"
#include "player/hit.h"
#include "render/blood.h"
#include "runtime/numbers.h"
#include "world/props/decor/decor.h"
#include "world/props/interact_object.h"

namespace {

// A frog that has done nothing to anybody.
class InteractFrogObject : public InteractObject {
  OBJECT(InteractFrogObject, "obj_interact_frog", InteractObject)
  CURSOR_NAME(88)

  InteractFrogObject() {
    depth_offset = 8;
    shadow_bottom = true;
  }

  // A blast kills without being spent and without the achievement. A weapon's hit must still be
  // unspent and is used up by the frog. Spit kills too, but ends before the achievement.
  TAKES_HITS {
    if (hit.kind == Hit::blast) return kill();
    if (!hit.by_weapon() || hit.spent()) return;
    hit.spend();
    kill();
    if (hit.kind == Hit::spit) return;
    tell_and_grant_achievement("ACHIEVEMENT_FROG");
  }
  COLLISION("obj_interact_tumba", touch_cabinet) { stand_on(*this, other); }
  COLLISION("obj_cycler_tableLibrary", touch_table) { stand_on(*this, other); }

 private:
  void kill() {
    sound::play_at(x, y, "sound_FX_frogRip");
    leave_remains();
    global::partsystem.emit(x, y, pt_blood_splash, 15, blood_color);
    throw_blood(x, y, chance::whole(8, 15));
    destroy();
  }

  // Dying once is enough: it stays as it ends, also in saved games.
  void leave_remains() {
    // The remains take their place and depth from the frog, so they are made before it is
    // destroyed.
    InteractEntity& remains = create<InteractEntity>(x, y, depth);
    remains.e_depth = -y + 10;
    remains.e_sprite.name = "spr_cycler_frog";
    // Starts at the second of six frames and moves on by half a frame at a time.
    remains.e_sprite.image = 1;
    remains.e_sprite.frames = 6;
    remains.e_sprite.anim = 0.5;
    remains.e_interact_type = 2;
    remains.e_activated = remains.e_shadow = remains.e_shadow_bot = true;
  }
};

}  // namespace
