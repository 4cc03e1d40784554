#include "world/walls/window_object.h"

#include "core/animation.h"
#include "enemies/enemy_projectile_object.h"
#include "enemies/slime_object.h"
#include "player/melee_projectile_object.h"
#include "player/teleball_object.h"
#include "runtime/numbers.h"
#include "runtime/sound.h"
#include "runtime/sprites.h"

void WindowObject::destroy() {
  if (destroyed) return;
  constexpr Sound breaks[] = {"sound_FX_windowBreak1", "sound_FX_windowBreak2", "sound_FX_windowBreak3"};
  sound::play(chance::choose(breaks));
  destroyed = true;
}

void WindowObject::step() {
  if (destroyed) anim_start(*this, 0.5, sprites::frames(sprite_index));
}

void WindowObject::touch_explosion(Instance&) { destroy(); }

void WindowObject::touch_shot(Instance& other) {
  auto& shot = static_cast<WeaponProjectileObject&>(other);
  if (destroyed || shot.collied) return;
  destroy();
  if (!shot.is<MeleeProjectileObject>()) shot.collide();
}

// What monsters throw ends here even when the pane is gone, except slime.
void WindowObject::touch_spit(Instance& other) {
  if (destroyed && other.is<SlimeObject>()) return;
  static_cast<EnemyProjectileObject&>(other).collide();
  destroy();
}

void WindowObject::touch_teleball(Instance& other) {
  if (destroyed) return;
  static_cast<TeleballObject&>(other).do_bounce(*this);
  destroy();
}
