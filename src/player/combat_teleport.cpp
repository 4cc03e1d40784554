#include "core/game_time.h"
#include "effects/legacy_particles.h"
#include "level/controller_object.h"
#include "level/globals_achievements.h"
#include "level/globals_gamemode.h"
#include "player/combat_conditions.h"
#include "player/combat_system_object.h"
#include "player/cursor_object.h"
#include "player/globals_character.h"
#include "player/globals_inventory.h"
#include "player/globals_player.h"
#include "player/meters.h"
#include "player/player_object.h"
#include "player/teleball_object.h"
#include "runtime/numbers.h"

namespace {

void depart() {
  global::player_teleport = true;
  global::achiev_stat_Magic = true;
  global::player_is_suspected_in_teleportation = 30;
}

void puff(double x, double y) {
  const bool arcade = global::gamemode_arcade;
  global::partsystem.emit(x, y, pt_blink_particles, 5, arcade ? global::customplayer_eyes_color : 185);
  global::partsystem.emit(x, y, pt_blink_smoke, 3, arcade ? global::customplayer_eyes_color : 128);
}

}  // namespace

void CombatSystemObject::start_teleportation() {
  if (!combat_allowed() || !global::inventory_teleport) return;
  PlayerObject& player = *first<PlayerObject>();
  const TeleballObject* ball = first<TeleballObject>();
  if (global::mod_teleport_current == teleport_mode::fly) {
    if (global::player_teleport) {
      player.teleport_materialize(1, false);
    } else if (!ball) {
      throw_teleball(player);
    } else {
      depart();
      sound::play("sound_playerTeleport1");
    }
  } else if (global::mod_teleport_current == teleport_mode::void_ball) {
    if (!ball) return throw_teleball(player);
    depart();
    blink(player, ball->x, ball->y);
    player.teleport_materialize(2, true);
  } else if (global::mod_teleport_current == teleport_mode::void_out) {
    teleport_progress = true;
    sound::play("sound_playerTeleportMod");
  }
}

void CombatSystemObject::abort_charges() {
  abort_teleportation();
  abort_attack();
}

void CombatSystemObject::abort_teleportation() {
  teleport_progress = false;
  teleport_timer = teleport_alpha = 0;
  teleport_size_a = 0.35;
  teleport_size_b = 0.65;
  sound::stop("sound_playerTeleportMod");
}

void CombatSystemObject::change_teleport_modifier() {
  if (!player_alive() || !global::player_allowcombat || !global::inventory_teleport) return;
  if (PlayerObject* player = first<PlayerObject>()) player->teleport_materialize(1, false);
  if (++global::mod_teleport_current > global::mod_teleport) global::mod_teleport_current = teleport_mode::fly;
}

// Always toward the cursor, whomever auto-aim has chosen.
void CombatSystemObject::throw_teleball(PlayerObject& player) {
  const CursorObject* cursor = first<CursorObject>();
  create<TeleballObject>(x, y, 0, [&](TeleballObject& ball) {
    ball.direction = cursor ? direction_to(x, y, cursor->x, cursor->y) : player.direction;
    ball.independent = false;
    ball.teleport_emitter = player.teleport_emitter;
    ball.owner = player;
  });
  global::achiev_stat_Magic = true;
}

void CombatSystemObject::blink(PlayerObject& player, double to_x, double to_y) {
  puff(player.x, player.y);
  player.x = player.xx = to_x;
  player.y = player.yy = to_y;
  puff(to_x, to_y);
}

void CombatSystemObject::charge_void_out(PlayerObject& player) {
  if (!teleport_progress) return;
  if (global::player_infected) return abort_teleportation();
  if (global::mod_teleport_current != teleport_mode::void_out) return;
  const double passed = frame_units();
  teleport_alpha += 0.015 * passed;
  teleport_size_a += 0.005 * passed;
  teleport_size_b -= 0.003 * passed;
  teleport_image_angle -= passed;
  if (teleport_image_angle < 0) teleport_image_angle = 360;
  for (ControllerObject& level : all<ControllerObject>()) level.voidout = true;
  teleport_timer += passed;
  constexpr double two_seconds = 60;
  if (teleport_timer < two_seconds) return;

  const CursorObject* cursor = first<CursorObject>();
  const double to_x = cursor ? cursor->x : x, to_y = cursor ? cursor->y : y;
  depart();
  abort_teleportation();
  blink(player, to_x, to_y);
  player.teleport_materialize(3, false);
}
