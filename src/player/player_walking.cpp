#include <algorithm>
#include <cmath>

#include "console/globals_cheats.h"
#include "core/achievements.h"
#include "core/game_time.h"
#include "core/globals_game.h"
#include "core/preferences.h"
#include "core/screens.h"
#include "enemies/npc_object.h"
#include "entities/screen/open_talk.h"
#include "level/globals_achievements.h"
#include "level/globals_level.h"
#include "player/cursor_object.h"
#include "player/facing.h"
#include "player/globals_inventory.h"
#include "player/globals_player.h"
#include "player/meters.h"
#include "player/player_object.h"
#include "runtime/collision.h"
#include "runtime/keyboard.h"
#include "runtime/motion.h"
#include "runtime/numbers.h"
#include "runtime/pointer.h"
#include "runtime/room.h"
#include "runtime/service.h"
#include "save/globals_save.h"
#include "world/walls/legacy_exit_solid.h"
#include "world/walls/walls.h"
#include "world/ways/delta_movement_fix.h"

namespace {

constexpr double flight_speed = 7;  // pixels per unit
constexpr double few_sanity = 20;   // below it the player hurries and makes more noise

}  // namespace

double PlayerObject::way_left() const { return distance_between(x, y, xx, yy); }

void PlayerObject::end_way() {
  xx = x;
  yy = y;
}

void PlayerObject::stand() {
  end_way();
  spd = 0;
}

// A frame of a living, healthy player.
void PlayerObject::act() {
  const OwnStep own_step(*this, foothold_);
  const bool walks_by_hand =
      !global::gui_save && !global::sequence_enabled && !global::player_teleport && !joystick_on_use;
  if (walks_by_hand) read_controls();
  sprite = facing_of(direction);
  follow_teleball();
  if (global::config_controls != control_scheme::shooter)
    walk_to_destination();
  else if (global::sequence_enabled)
    player_movement_sequence();
  else if (way_left() <= spd || global::gui_save)
    teleport_materialize();
  publish_noise();
}

void PlayerObject::read_controls() {
  if (global::config_controls == control_scheme::classic) player_control_classic();
  if (global::config_controls == control_scheme::rpg) player_control_rpg();
  if (global::config_controls == control_scheme::shooter) player_control_shooter();

  // The ace of the teleport doesn't walk any more.
  if (!global::achiev_stat_ace_start || !global::inventory_teleport || room::name() == "rm_level_organ") return;
  global::achiev_stat_ace_failed |=
      global::config_controls == control_scheme::classic ? held_in_level(control_classic_move)
      : global::config_controls == control_scheme::rpg
          ? mouse::held(control_rpg_move)
          : global::config_controls == control_scheme::shooter &&
                (control_shooter_up || control_shooter_down || control_shooter_left || control_shooter_right);
}

void PlayerObject::player_speed_set() {
  constexpr double by_frostbite[] = {1, 2, 2.5, 3};
  double speed = global::player_run ? 3.5 : player_sneaking ? 1 : 2;
  if (global::player_sanity < few_sanity) speed *= 1.15;
  speed /= by_frostbite[std::clamp(frostbite_level, 0, 3)];
  if (global::player_teleport) speed = flight_speed;
  if (global::lantern_death) speed = 0;
  spd = frame_units() * speed * global::player_speed_multiplier;
}

// Keys end what a pad or the touch controls have switched on, but only as they go up.
void PlayerObject::update_movement_modifiers() {
  if (held_in_level(key::shift)) {
    global::player_run = true;
    player_sneaking = false;
  }
  if (keyboard::released(key::shift)) global::player_run = false;
  if (held_in_level(key::control)) {
    player_sneaking = true;
    global::player_run = false;
  }
  if (keyboard::released(key::control)) player_sneaking = false;
}

void PlayerObject::player_control_shooter() {
  control_shooter_up = held_in_level('W');
  control_shooter_down = held_in_level('S');
  control_shooter_left = held_in_level('A');
  control_shooter_right = held_in_level('D');
  update_movement_modifiers();
  player_control_joystick(control_shooter_right - control_shooter_left, control_shooter_down - control_shooter_up);
}

void PlayerObject::player_control_classic() {
  update_movement_modifiers();
  walk_to_cursor(held_in_level(control_classic_move), released_in_level(control_classic_move));
}

void PlayerObject::player_control_rpg() {
  update_movement_modifiers();
  walk_to_cursor(mouse::held(control_rpg_move), mouse::released(control_rpg_move));
}

void PlayerObject::walk_to_cursor(bool held, bool released) {
  const CursorObject* cursor = first<CursorObject>();
  if (!cursor || distance_between(x, y, cursor->x, cursor->y) <= 6) return;
  if (held) {
    xx = cursor->x;
    yy = cursor->y;
    direction = direction_to(x, y, xx, yy);
    manual_control = true;
  } else if (released) {
    const double here_x = x, here_y = y;
    const Position free = legacy_exit_solid_position(*this, cursor->x, cursor->y);
    x = here_x;
    y = here_y;
    xx = free.x;
    yy = free.y;
  }
}

void PlayerObject::set_joystick_move(double across, double down) {
  if (global::game_freeze || !player_alive() || global::gui_save || global::sequence_enabled || global::player_teleport)
    return;
  if (global::player_infected) {
    if (sign_of(across) != sign_of(last_across_) || sign_of(down) != sign_of(last_down_)) do_panic(1);
    last_across_ = across;
    last_down_ = down;
    return;
  }
  joystick_on_use = true;
  const double to_walk = question_is_open() ? 0 : down;  // up and down choose an answer
  player_control_joystick(clamped(across, -1, 1), clamped(to_walk, -1, 1));
}

void PlayerObject::player_control_joystick(double across, double down) {
  spd = 0;
  double deflection = 0;
  if (across != 0 || down != 0) {
    player_speed_set();
    const auto at_least_an_eighth = [](double axis) {
      return axis == 0 ? 0 : std::copysign(std::max(std::abs(axis), 0.125), axis);
    };
    across = at_least_an_eighth(across);
    down = at_least_an_eighth(down);
    const double length = std::hypot(across, down);
    deflection = std::min(length, 1.0);
    across *= deflection / length;
    down *= deflection / length;
    manual_control = true;
  }
  // One axis after the other, so that a diagonal slides along walls. It looks where it wants to go, blocked or not.
  if (down != 0) {
    push_along(0, spd * down);
    yy = y + spd * down;
  }
  if (across != 0) {
    push_along(spd * across, 0);
    xx = x + spd * across;
  }
  if (spd != 0) direction = direction_to(x, y, xx, yy);
  end_way();
  spd *= deflection;
}

void PlayerObject::push_along(double across, double down) {
  const double to_x = x + across, to_y = y + down;
  // Who got into furniture can walk out of it.
  const bool escapes = player_stuck && !collision::at<SolidwallObject>(*this, to_x, to_y) &&
                       !collision::at<LegacyHalfwallObject>(*this, to_x, to_y);
  const bool free = global::cheat_noclip || escapes;
  if (!free && collision::at<SolidstructureObject>(*this, to_x, to_y)) return;
  x = to_x;
  y = to_y;
  if (!free) delta_movement_fix(*this);
}

// One step, round obstacles unless it flies or is a ghost.
void PlayerObject::step_to_destination() {
  if (global::cheat_noclip || global::player_teleport) {
    motion::straight_step(*this, xx, yy, spd);
  } else if (!joystick_on_use) {
    motion::potential_step(*this, xx, yy, spd, SolidstructureObject::type());
    if (!global::player_teleport_previous) delta_movement_fix(*this);
  }
  if (way_left() > spd) return;
  x = xx;
  y = yy;
}

void PlayerObject::walk_to_destination() {
  if (way_left() > spd && !global::gui_save) {
    player_speed_set();
    step_to_destination();
  } else {
    teleport_materialize();
    if (!joystick_on_use) stand();
  }
}

// What a scripted scene lets a player do who otherwise walks by hand.
void PlayerObject::player_movement_sequence() {
  if (way_left() > spd) {
    if (!player_custom_speed || global::lantern_death) player_speed_set();
    // Its flights have a speed of their own, whatever factor a map has put on the player's.
    if (player_custom_teleport && !global::lantern_death) spd = flight_speed * frame_units();
    step_to_destination();
  } else {
    // A flight goes on through all its waypoints.
    if (!(player_custom_teleport && wpt)) teleport_materialize();
    stand();
  }
}

void PlayerObject::publish_noise() {
  const double speed = walking_speed(spd);
  double radius = 8;
  if (speed > 0 && !global::player_teleport) radius = 35 * speed * (speed < 1.9 ? 0.5 : speed < 3.4 ? 0.75 : 1);
  if (global::player_sanity < few_sanity) radius += 45;
  global::player_noise_radius = clamped(radius, 8, 320);
}

// Those who follow the player make room.
void PlayerObject::push_followers() {
  run_out(npcstuck);
  NPCObject* npc = collision::line<NPCObject>(x, y, x + offset_x(16, direction), y + offset_y(16, direction));
  if (!npc) return;
  npcstuck = 30;
  if (npc->current_state != NPCObject::following) return;
  npc->xx = x + offset_x(32, direction);
  npc->yy = y + offset_y(32, direction);
}

void PlayerObject::count_walls() {
  constexpr double a_minute = 1800;
  if (!collision::line<SolidwallObject>(x, y, x + offset_x(16, direction), y + offset_y(16, direction))) {
    another_brick_in_the_wall = 0;
  } else if (!service::achievement("ACHIEVEMENT_THEWALL") &&
             (another_brick_in_the_wall += frame_units()) >= a_minute) {
    another_brick_in_the_wall = 0;
    grant_achievement("ACHIEVEMENT_THEWALL");
  }
}
