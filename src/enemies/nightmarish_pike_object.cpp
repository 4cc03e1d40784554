#include "enemies/nightmarish_pike_object.h"

#include <algorithm>

#include "effects/legacy_particles.h"
#include "player/player_object.h"
#include "player/weapon_projectile_object.h"
#include "runtime/draw.h"
#include "runtime/numbers.h"
#include "runtime/sound.h"

void NightmarishPikeObject::created() {
  Super::created();
  if (!owner) owner = first<PlayerObject>();
  bounces_.fill({x, y});
}

void NightmarishPikeObject::step() {
  Super::step();
  part_particles_create_color_aware(x, y, pt_pike_flame, color::maroon, 1);
  image_angle = direction;
  constexpr double chain = 175;
  const Instance* holder = owner.instance();
  if (holder && distance_between(x, y, holder->x, holder->y) > chain) collied = true;
}

void NightmarishPikeObject::collide() {
  global::partsystem.emit(x, y, pt_spark_color, 5, color::maroon);
  if (ends_at_the_next_stop()) return destroy();
  bounces_[static_cast<std::size_t>(std::max(times_bounced, 0))] = {x, y};
  ++times_bounced;
  sound::play("sound_FX_spikeBreak");
  if (const Instance* source = ricochet_source.instance()) ricochet(*source);
}

void NightmarishPikeObject::touch_wall(Instance& wall) {
  ricochet_source = wall;
  collide();
}

// A shot turns it back once, though they still touch for a while; the last bounce stops the shot as well.
void NightmarishPikeObject::touch_weapon(Instance& other) {
  WeaponProjectileObject& weapon = static_cast<WeaponProjectileObject&>(other);
  if (weapon.collied || ricochet_source.instance() == &weapon) return;
  ricochet_source = weapon;
  collide();
  if (ends_at_the_next_stop()) weapon.collide();
}

void NightmarishPikeObject::draw() {
  const Instance* holder = owner.instance();
  if (holder && !collied && times_bounced < most_bounces) {
    const draw::Keep keep;
    draw::set_color(color::dark_gray);
    Position from{holder->x, holder->y};
    const auto link = [&](const Position& to) {
      draw::line(from.x, from.y, to.x, to.y);
      from = to;
    };
    for (int i = 0; i < times_bounced; ++i) link(bounces_[static_cast<std::size_t>(i)]);
    link({x, y});
  }
  Super::draw();
}
