#include "enemies/nightmare_hunter.h"

#include "core/animation.h"
#include "core/game_time.h"
#include "core/globals_game.h"
#include "enemies/slime_object.h"
#include "player/globals_player.h"
#include "player/player_object.h"
#include "runtime/collision.h"

void NightmareHunter::step() {
  if (slimeAtack)
    spd = 0;
  else
    hunt();
  if (global::player_infected)
    slimeTimer = 0;
  else if (slimeTimer < 150)
    slimeTimer += world_units();
  monster_animation(!monsterAtack && !slimeStarted);
}

void NightmareHunter::draw() {
  if (wpt) {
    slimeAtack = slimeStarted = false;
    slimeTimer = 0;
  }
  EnemyObject::draw();
}

void NightmareHunter::monster_attack() {
  if (!slimeAtack) EnemyObject::monster_attack();
  attack_from_afar();
}

// Chosen in one frame, it is seen from the next on.
void NightmareHunter::attack_from_afar() {
  const PlayerObject* player = first<PlayerObject>();
  if (!player) return;
  if (!slimeStarted) {
    constexpr double reach = 160, too_near = 25, rest = 50;
    if (slimeTimer < rest || collision::gap(*this, *player) <= too_near || !can_attack(reach)) return;
    slimeStarted = true;
    image_indexx = 0;
    return begin_from_afar();
  }
  slimeAtack = true;
  show(spr[cells_from_afar()][player->x > x]);
  if (global::game_freeze) return;
  image_lindexx = image_indexx;
  image_indexx += 0.2 * frame_units();
  act_from_afar(anim_get_frame(image_indexx, image_lindexx));
  if (image_indexx < 7) return;
  end_from_afar();
  image_indexx = 0;
  slimeStarted = slimeAtack = false;
}

double NightmareHunter::aim(double speed) const { return monster_projectile_predict(speed * frame_units()); }

void NightmareHunter::throw_slime(double aside) {
  create<SlimeNightmareObject>(x, y, depth).direction = aim(4.5) + aside;
  slimeTimer = 0;
}
