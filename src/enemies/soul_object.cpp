#include "enemies/soul_object.h"

#include "level/globals_level.h"

void SoulObject::created() {
  image_speed = 0;
  depth = -y;
  visible = global::sorcery_progress;
  soul.leave_to(*this);
  take_look();
}

void SoulObject::take_look() {
  sprite_index = soul.soul_sprite;
  image_index = soul.soul_index;
  image_alpha = soul.soul_alpha;
}

void SoulObject::step() {
  visible = global::sorcery_progress;
  if (!visible) return soul.hide();
  soul.show(*this, soulSaved, e_target);
  take_look();
  if (soulSaved && soul.faded()) destroy();
}

void SoulObject::touch_weapon(Instance& weapon) {
  if (visible && !soulSaved && soul.destroyed_by(static_cast<WeaponProjectileObject&>(weapon), *this, e_target))
    destroy();
}
