/*
 * Swings a hanging body and looks for weapons around it by itself in each step, since the body
 * lies away from the object's own position. A hit only draws blood and a sound; nothing here wears
 * her down.
 */
#include "core/animation.h"
#include "core/cursor_name.h"
#include "enemies/enemy_projectile_object.h"
#include "player/hit.h"
#include "player/weapon_projectile_object.h"
#include "render/blood.h"
#include "runtime/numbers.h"
#include "runtime/sprites.h"
#include "world/props/interact_object.h"

namespace {

// Claudia, swinging from a branch. Her body hangs left of where the branch begins, and is hit there.
class InteractHangedClaudiaObject : public InteractObject {
  OBJECT(InteractHangedClaudiaObject, "obj_interact_hangedClaudia", InteractObject)
  CURSOR_NAME(27)

  void created() override {
    Super::created();
    frames_ = sprites::frames(sprite_index);
    // A random first frame keeps several of them from swinging in step.
    show_frame(chance::whole(0, frames_ - 1));
  }
  void step() override {
    anim_loop(*this, 0.05, frames_);
    shadow_frame = image_index;
    // A square of 16 by 16 whose middle is (x - 23, y - 15), where the blood comes out. Move both
    // together.
    const Box body{x - 31, y - 23, x - 15, y - 7};
    be_hit_by(collision::rectangle<WeaponProjectileObject>(body, collision::Shape::box));
    be_hit_by(collision::rectangle<EnemyProjectileObject>(body, collision::Shape::box));
  }

 private:
  void be_hit_by(Instance* weapon) {
    // The search gives null when nothing is there, so that is tested before a Hit is made from it.
    if (!weapon || !Hit(*weapon).strikes_prop()) return;
    blood_splash(*this, x - 23, y - 15);
    sound::play_at(x, y, sound_of_flesh());
  }

  int frames_ = 1;
};

}  // namespace
