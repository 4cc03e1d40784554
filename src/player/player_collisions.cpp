#include <algorithm>

#include "console/globals_cheats.h"
#include "core/animation.h"
#include "core/game_time.h"
#include "core/globals_game.h"
#include "effects/legacy_particles.h"
#include "enemies/monster_damage.h"
#include "enemies/monster_phantom_object.h"
#include "enemies/nightmarish_hook_object.h"
#include "enemies/nightmarish_pike_object.h"
#include "enemies/slime_object.h"
#include "enemies/wraith_pike_object.h"
#include "level/controller_object.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "player/globals_player.h"
#include "player/hit.h"
#include "player/meters.h"
#include "player/player_object.h"
#include "render/blood.h"
#include "render/camera_helpers.h"
#include "runtime/collision.h"
#include "runtime/numbers.h"
#include "world/walls/legacy_exit_solid.h"
#include "world/ways/dev_materials_object.h"

// Walls push out first; whoever still overlaps something solid then is stuck.
void PlayerObject::touch_structure(Instance& structure) {
  if (global::sequence_enabled)
    touch_wall(structure);
  else if (!structure.is<MonsterPhantomObject>())
    player_stuck = true;
}

// Whoever sits stays seated, on solid furniture as well.
void PlayerObject::touch_wall(Instance&) {
  if (seat || global::player_teleport || global::cheat_noclip) return;
  if (player_near_door && global::player_is_suspected_in_teleportation > 0)
    back_from_door();
  else
    legacy_exit_solid(*this);
  stop_short();
}

void PlayerObject::touch_halfwall(Instance& wall) { touch_wall(wall); }

void PlayerObject::touch_doorwall(Instance&) {
  if (global::player_teleport || global::cheat_noclip) return;
  if (player_near_door) {
    if (global::player_is_suspected_in_teleportation <= 0) return;
    back_from_door();
  } else {
    if (!player_alive()) return;
    if (x != player_last_x || y != player_last_y) {
      x = player_last_x;
      y = player_last_y;
    } else {
      legacy_exit_solid(*this);
    }
  }
  stop_short();
}

void PlayerObject::touch_zone(Instance&) { player_in_zone = true; }

void PlayerObject::touch_chair(Instance& chair) {
  if (seat) depth = chair.depth - 1;
  touch_structure(chair);
}

void PlayerObject::touch_pillow(Instance& pillow) {
  if (seat) depth = pillow.depth - 1;
}

void PlayerObject::touch_floor(Instance& material) {
  if (spd <= 0 || global::player_teleport || global::game_freeze) return;
  if (!anim_check_frame(0, image_indexx, image_lindexx) && !anim_check_frame(2, image_indexx, image_lindexx)) return;
  // Only the one right under it is heard, though several may touch.
  const DevMaterialsObject* floor = collision::point<DevMaterialsObject>(x, y);
  if (floor != &material) return;
  sound::play(chance::choose(floor->snd), {.gain = walking_speed(spd) / 8, .pitch = chance::real(0.9, 1.1)});
}

void PlayerObject::touch_slime(Instance& slime) {
  if (player_can_be_hurt() && !global::cheat_godmode) {
    for (ControllerObject& level : all<ControllerObject>()) level.feelings.pain_alpha = 1;
    const int laps = global::gamemode_deathrun;
    const auto lose = [](double& meter, double amount, Meter which) {
      meter -= apply_buffs_and_debuffs_to_damage(amount, which);
    };
    const bool fatal = global::player_sanity < 10;
    if ((fatal || !global::player_infected) && !global::death_cinematic_lock) global::death_cinematic = 3;
    if (fatal) {
      lose(global::player_health, 3 + 5 * laps, Meter::health);
      lose(global::player_sanity, 666, Meter::sanity);
    } else if (!global::player_infected) {
      // Enough sanity keeps the infection out on the two easiest difficulties, and a sigil on all.
      const double needed = global::difficulty == 0 ? 45 : global::difficulty == 1 ? 75 : 666;
      if (global::player_sanity > apply_buffs_and_debuffs_to_damage(needed, Meter::sanity)) {
        blood_splash(*this);
        global::pain_start = global::hud_player_hurt = true;
        lose(global::player_sanity, 45, Meter::sanity);
        lose(global::player_health, 3 + 10 * laps, Meter::health);
      } else {
        start_infection();
      }
    }
  } else if (player_can_be_hurt() && !global::player_infected) {
    global::pain_start = true;
  }
  camera_damage(45);
  sound::play("sound_FX_slimeSplash");
  global::partsystem.emit(slime.x, slime.y, pt_slime_explosion_flame, 25);
  global::partsystem.emit(slime.x, slime.y, pt_slime_explosion_smoke, 15);
  slime.destroy();
}

void PlayerObject::touch_wraith_pike(Instance& pike) { be_pierced(pike, true); }
void PlayerObject::touch_nightmarish_pike(Instance& pike) { be_pierced(pike, false); }

void PlayerObject::be_pierced(Instance& pike, bool freezes) {
  constexpr double strength = 16;
  if (!player_can_be_hurt()) {
    camera_damage(strength);
  } else {
    player_get_monster_damage(strength, 2, true);
    if (!global::player_infected) {
      const double damage = monster_damage_to_deal(strength);
      global::player_health -= apply_buffs_and_debuffs_to_damage(damage, Meter::health);
      global::player_sanity -= apply_buffs_and_debuffs_to_damage(round_half_even(damage / 2.5), Meter::sanity);
    }
    if (freezes) freeze();
  }
  sound::play(sound_of_flesh());
  pike.destroy();
}

void PlayerObject::touch_hook(Instance&) { hooked = true; }

void PlayerObject::freeze() {
  freeze_timer = 60;
  frostbite_level = std::min(frostbite_level + 1, 3);
}
