#include "enemies/wraith_pike_object.h"

#include "effects/legacy_particles.h"
#include "player/weapon_projectile_object.h"
#include "runtime/sound.h"

void WraithPikeObject::step() {
  Super::step();
  image_angle = direction;
  part_particles_create_color_aware(x, y, pt_pike_flame, color::teal, 1);
}

void WraithPikeObject::collide() {
  collied = true;
  global::partsystem.emit(x, y, pt_spark_color, 5, color::teal);
  destroy();
}

void WraithPikeObject::touch_weapon(Instance& other) {
  WeaponProjectileObject& weapon = static_cast<WeaponProjectileObject&>(other);
  if (weapon.collied) return;
  weapon.collide();
  sound::play("sound_FX_spikeBreak");
  collide();
}
