#include "player/hit.h"

#include <utility>

#include "enemies/enemy_projectile_object.h"
#include "enemies/gib_object.h"
#include "player/melee_projectile_object.h"
#include "player/shaft_object.h"
#include "player/teleball_object.h"
#include "render/blood.h"
#include "runtime/numbers.h"
#include "world/walls/walls.h"

namespace {

Hit::Kind kind_of(const Instance& weapon) {
  if (weapon.is<MeleeProjectileObject>()) return Hit::blow;
  if (weapon.is<WeaponProjectileObject>()) return Hit::shot;
  if (weapon.is<EnemyProjectileObject>()) return Hit::spit;
  if (weapon.is<TeleballObject>()) return Hit::teleball;
  if (weapon.is<ShaftObject>()) return Hit::shaft;
  return weapon.is<GibObject>() ? Hit::gore : Hit::blast;
}

double damage_of(const Instance& weapon) {
  const auto* players = weapon.as<WeaponProjectileObject>();
  return players ? players->dmg : 0;
}

}  // namespace

Hit::Hit(Instance& weapon) : kind(kind_of(weapon)), weapon(weapon), damage(damage_of(weapon)) {}

bool Hit::spent() const {
  const auto* projectile = weapon.as<LegacyProjectileObject>();
  return projectile && projectile->collied;
}

void Hit::spend() {
  auto* projectile = weapon.as<LegacyProjectileObject>();
  if (projectile && kind != teleball)
    projectile->collide();
  else
    weapon.destroy();
}

void Hit::stop() {
  if (kind != blow) spend();
}

bool Hit::wounds(const Instance& creature, collision::Shape sight) {
  auto* swing = weapon.as<MeleeProjectileObject>();
  if (spent() || (swing && !swing->hits())) return false;
  if (collision::line<SolidwallObject>(weapon.x, weapon.y, creature.x, creature.y, sight)) return false;
  spend();
  if (swing && !std::exchange(swing->sound_stab_played, true)) sound::play(chance::choose(swing->sound_hit));
  blood_splash(creature);
  return true;
}

bool Hit::strikes_prop() {
  auto* swing = weapon.as<MeleeProjectileObject>();
  if (spent() || (swing && std::exchange(swing->already_hit_interact, true))) return false;
  stop();
  return true;
}

bool Hit::struck_prop() const {
  const auto* swing = weapon.as<MeleeProjectileObject>();
  return swing && swing->already_hit_interact;
}

// Props are no obstacles of its flight, so by now it is inside.
void Hit::bounce_off(const Instance& prop) {
  auto& ball = static_cast<TeleballObject&>(weapon);
  ball.previous_x = ball.xprevious;
  ball.previous_y = ball.yprevious;
  ball.do_bounce(prop);
}

Sound sound_of_flesh() {
  constexpr Sound hits[] = {"snd_violence_hit1", "snd_violence_hit2", "snd_violence_hit3"};
  return chance::choose(hits);
}
