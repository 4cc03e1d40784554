#include "console/globals_cheats.h"
#include "core/game_time.h"
#include "core/globals_game.h"
#include "core/preferences.h"
#include "core/screens.h"
#include "core/service_statistics.h"
#include "effects/legacy_particles.h"
#include "enemies/gib_object.h"
#include "level/controller_object.h"
#include "level/globals_achievements.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "level/lap_rules.h"
#include "level/spawn_score.h"
#include "player/globals_inventory.h"
#include "player/globals_player.h"
#include "player/meters.h"
#include "player/player_object.h"
#include "player/teleball_object.h"
#include "render/blood.h"
#include "render/camera_helpers.h"
#include "runtime/collision.h"
#include "runtime/keyboard.h"
#include "runtime/motion.h"
#include "world/levelflow/level_exit.h"
#include "world/walls/legacy_exit_solid.h"
#include "world/walls/walls.h"
#include "world/ways/checkbox_object.h"

void PlayerObject::begin_step() {
  // Only the first mode flies; the others are there at once. Scripted scenes fly whatever the player has chosen.
  if (global::mod_teleport_current > 0 && !player_custom_teleport) global::player_teleport = false;
  if (!teleport_emitter) teleport_emitter = Emitter::make(x, y, 100, 400);
}

void PlayerObject::follow_teleball() {
  if (!global::player_teleport) return;
  if (!global::sequence_enabled) {
    global::achiev_stat_teleportOnce = true;
    for (const TeleballObject& ball : all<TeleballObject>()) {
      xx = ball.x;
      yy = ball.y;
    }
    // In the other schemes the walk to the destination flies.
    if (global::config_controls == control_scheme::shooter) {
      player_speed_set();
      motion::straight_step(*this, xx, yy, spd);
    }
  }
  part_particles_create_color_aware(x, y, pt_teleport_particles, 100, 5);
  part_particles_create_color_aware(x, y, pt_teleport_smoke, 128, 1);
}

void PlayerObject::exit_solid() {
  if (player_near_door)
    back_from_door();
  else
    legacy_exit_solid(*this);
}

void PlayerObject::back_from_door() {
  legacy_exit_solid_position(*this, player_far_from_door_last_x, player_far_from_door_last_y,
                             {.previous = Position{player_last_x, player_last_y}});
}

void PlayerObject::teleport_materialize(double cost, bool destroy_teleballs) {
  if (!global::player_teleport) return;
  sound::play("sound_playerTeleport2");
  global::player_teleport = player_custom_teleport = false;
  allow_monster_telefrag = true;

  const bool outside = !collision::point<CheckboxObject>(x, y);
  static std::vector<Instance*> doors;
  collision::all_on_line(x, y, player_last_x, player_last_y, DoorwallObject::type(), doors);
  if (collision::point<SolidwallObject>(x, y) || collision::point<LegacyHalfwallObject>(x, y)) {
    exit_solid();
  } else if (!doors.empty() && collision::gap(*this, *doors.front()) <= 16) {
    back_from_door();  // it came through a shut door
  } else if (outside) {
    if (global::difficulty == 0)
      exit_solid();
    else
      be_telefragged();
  }

  if (destroy_teleballs)
    destroy_all<TeleballObject>();

  if (in_force(LapRule::teleports_wear_out)) {
    global::mod_teleport -= static_cast<int>(cost);
    if (global::mod_teleport < 0) {
      global::inventory_teleport = false;
      global::mod_teleport = 0;
    }
    global::mod_teleport_current = std::min(global::mod_teleport_current, global::mod_teleport);
  }
  xprevious = x;
  yprevious = y;
  stand();
}

// It materialised in the void.
void PlayerObject::be_telefragged() {
  if (telefraged || level_is_over() || global::cheat_noclip || (global::cheat_godmode && !global::rune_protection)) return;
  global::cheat_godmode = global::rune_protection = false;
  global::player_health -= 666;
  camera_damage(75);
  sound::play("sound_playerTelefrag2");
  for (int i = 0; i < 25; ++i) create<GibObject>(x, y);
  blood_blast(*this);
  count_statistic("STAT_DEATH");
  count_statistic("STAT_TELESUICIDE");
  telefraged = true;
}

void PlayerObject::start_infection() {
  image_indexx = 0;
  spawn_score(*this, -15);
  global::player_health -= apply_buffs_and_debuffs_to_damage(3 + 10 * global::gamemode_deathrun, Meter::health);
  global::player_infected = true;
  sound::play("sound_playerInfection");
  blood_splash(*this);
  panic_times = 0;
  panic_timer = 100;
  global::hud_player_hurt = true;
  for (ControllerObject& level : all<ControllerObject>()) {
    level.feelings.infection_alpha = 0.75;
    level.feelings.infection_image = 0;
  }
}

void PlayerObject::input() {
  if (keyboard::pressed(key::any)) do_panic(1);
}

void PlayerObject::do_panic(double presses) {
  if (global::player_infected && !global::game_freeze && hears_presses(Screen::level)) panic_times += presses;
}

// Against an infection only panic helps. One who breaks free in the very last moment dies all the same.
void PlayerObject::panic() {
  spd = 0;
  constexpr double by_difficulty[] = {0.25, 0.5, 1, 1.5, 2};
  if (!global::cheat_godmode && !level_is_over())
    panic_timer -= frame_units() * by_difficulty[std::clamp(global::difficulty, 0, 4)];
  if (panic_times > panic_that_frees) {
    global::partsystem.emit(x, y, pt_player_infection, 25);
    count_statistic("STAT_PANIC");
    global::player_sanity = 1;
    global::player_infected = false;
    sound::play("sound_playerInfectionStop");
  }
  if (panic_timer < 1) {
    global::player_infected = false;
    global::player_sanity -= 666;
  }
}
