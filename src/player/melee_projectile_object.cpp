#include "player/melee_projectile_object.h"

#include <cmath>

#include "core/game_time.h"
#include "core/globals_game.h"
#include "player/combat_system_object.h"
#include "runtime/draw.h"
#include "runtime/numbers.h"

void MeleeProjectileObject::created() {
  Super::created();
  image_speed = 0;
  yscale = chance::one_in(2) ? 1 : -1;
  constexpr Sound swings[] = {"sound_playerWrench1", "sound_playerWrench2", "sound_playerWrench3"};
  sound::play(chance::choose(swings));
}

void MeleeProjectileObject::step() {
  if (!global::game_freeze) image_indexx += frame_units();
  if (const Instance* holder = owner.instance()) {
    x = holder->x;
    y = holder->y;
  }
  depth = -y - 16;
  if (image_indexx >= lasts) destroy();
}

void MeleeProjectileObject::draw() {
  draw::sprite(sprite_index, std::floor(image_indexx), std::floor(x), std::floor(y),
               {.xscale = image_xscale, .yscale = yscale, .angle = image_angle, .alpha = image_alpha});
}

void MeleeProjectileObject::destroyed() {
  for (CombatSystemObject& weapons : all<CombatSystemObject>()) weapons.melee_charge = 0;
}

void MeleeProjectileObject::touch_wall(Instance&) {
  if (collied || sound_wall_played || !hits()) return;
  sound_wall_played = true;
  sound::play(sound_wall);
}
