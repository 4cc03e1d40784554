#include "enemies/nightmarish_hook_object.h"

#include "core/game_time.h"
#include "effects/legacy_particles.h"
#include "enemies/monster_damage.h"
#include "player/globals_player.h"
#include "player/melee_attacks.h"
#include "player/meters.h"
#include "player/player_object.h"
#include "runtime/draw.h"
#include "runtime/numbers.h"
#include "runtime/sound.h"
#include "world/walls/walls.h"

void NightmarishHookObject::step() {
  Super::step();
  image_angle += 20 * frame_units();
  if (image_angle > 360) image_angle = 0;

  const Instance* thrower = owner.instance();
  if (!thrower) {
    if (collied) destroy();
    return;
  }
  constexpr double chain = 225, in_hand = 16;
  const double distance = distance_between(x, y, thrower->x, thrower->y);
  if (!collied) {
    collied = distance > chain;
    return;
  }
  direction = direction_to(x, y, thrower->x, thrower->y);
  if (distance < in_hand) destroy();
}

void NightmarishHookObject::draw() {
  Super::draw();
  const Instance* thrower = owner.instance();
  if (!thrower) return;
  const draw::Keep keep;
  draw::set_color(color::dark_gray);
  draw::line(x, y, thrower->x, thrower->y, 2);
}

void NightmarishHookObject::outside_room() {
  collied = true;
  if (!owner) destroy();
}

void NightmarishHookObject::collide() {
  if (!collied) hit();
  collied = true;
}

void NightmarishHookObject::hit() {
  sound::play("sound_FX_wrenchHitWall");
  global::partsystem.emit(x, y, pt_spark, 5);
}

void NightmarishHookObject::touch_player(Instance& other) {
  if (player_is_spared()) {
    if (!collied) sound::play("sound_playerSacrifice");
    collied = true;
    return;
  }
  if (!got_player) catch_player();
  PlayerObject& player = static_cast<PlayerObject&>(other);
  player.teleport_materialize(0, false);
  player.x = x;
  player.y = y;
  player.hooked = true;
}

// It hurts once, however long it drags.
void NightmarishHookObject::catch_player() {
  const int damage = monster_damage_to_deal(5);
  global::player_health -= apply_buffs_and_debuffs_to_damage(damage, Meter::health);
  global::player_sanity -= apply_buffs_and_debuffs_to_damage(damage / 4, Meter::sanity);
  player_get_monster_damage(5, 2, true);
  sound::play("sound_playerSacrifice");
  got_player = collied = true;
  obstacles = {&SolidwallObject::type()};
}

void NightmarishHookObject::touch_wrench(Instance& other) {
  WrenchAttackObject& wrench = static_cast<WrenchAttackObject&>(other);
  if (wrench.collied) return;
  wrench.collide();
  hit();
  ricochet(wrench);
}
