#include "enemies/npc_object.h"

#include <cmath>
#include <utility>

#include "core/game_time.h"
#include "core/globals_game.h"
#include "enemies/kill_awards.h"
#include "level/globals_level.h"
#include "player/facing.h"
#include "player/hit.h"
#include "player/player_object.h"
#include "runtime/collision.h"
#include "runtime/motion.h"
#include "runtime/numbers.h"
#include "world/walls/walls.h"
#include "world/ways/delta_movement_fix.h"

void NPCObject::step() {
  if (global::game_freeze) return;
  leave_seat();
  switch (current_state) {
    case walking: return npc_state_walking();
    case sneaking: return npc_state_sneaking();
    case running: return npc_state_running();
    case moving: return npc_state_moving();
    case following: return npc_state_following();
    case seated: return npc_state_seating();
    default: npc_state_idle(current_cell(), image_indexx);
  }
}

// Seats are solid: whoever gets up steps out beside them.
void NPCObject::leave_seat() {
  const bool sits = current_state == seated;
  if (std::exchange(sat_, sits) && !sits) set_position(x, y);
}

void NPCObject::npc_set_sprite(Sprite picture, double frame) {
  if (picture) sprite_index = shadow_sprite = picture;
  image_index = shadow_frame = frame;
}

void NPCObject::npc_state_idle(Sprite picture, double frame) {
  spd = 0;
  stand();
  sprite = facing_of(direction);
  npc_set_sprite(picture, frame);
  if (wander(false)) current_state = sneaking;
}

// How far the last step led decides whether they have arrived.
void NPCObject::npc_state_walking(double speed) {
  const OwnStep own_step(*this, foothold_);
  if (distance_between(x, y, xx, yy) <= spd) return npc_state_idle(current_cell(), image_indexx);
  spd = speed * frame_units();
  take_step(spd);
  depth = -y;
  monster_animation(true);
  npc_set_sprite(current_cell(), image_indexx);
  if (current_state == sneaking && wait_timer > 0) wander(true);  // not for ever toward what can't be reached
}

// Ends exactly on the goal, and on its row or column when it comes past them; but nobody steps into a wall for that.
void NPCObject::take_step(double length) {
  const double from_x = x, from_y = y;
  motion::potential_step(*this, xx, yy, length, SolidstructureObject::type());
  delta_movement_fix(*this);
  const bool arrives = distance_between(x, y, xx, yy) <= length;
  const double to_x = arrives || (from_x - xx) * (x - xx) < 0 ? xx : x;
  const double to_y = arrives || (from_y - yy) * (y - yy) < 0 ? yy : y;
  if (!collision::at<SolidstructureObject>(*this, to_x, to_y)) {
    x = to_x;
    y = to_y;
  } else if (arrives) {
    stand();
  }
}

void NPCObject::npc_state_following() {
  constexpr double far = 80, apart = 48, near = 32;
  double speed = 2;
  if (const PlayerObject* player = first<PlayerObject>()) {
    const double distance = distance_between(x, y, player->x, player->y);
    if (distance > far)
      speed = 3.5;
    else if (player->player_sneaking)
      speed = 1;
    // Whom the player has bumped into makes room first.
    if (player->npcstuck <= 0) {
      if (distance > apart) {
        xx = player->x;
        yy = player->y;
      }
      if (distance_between(x, y, xx, yy) <= near) stand();
    } else if (collision::at<SolidstructureObject>(*this, xx, yy)) {
      stand();  // there is none
    }
  }
  npc_state_walking(speed);
}

// A blow kills whoever wouldn't survive another one like it.
void NPCObject::touch_weapon(Instance& weapon) {
  Hit hit(weapon);
  if (!hit.wounds(*this)) return;
  const bool blow = hit.kind == Hit::blow;
  if (!blow) sound::play(sound_of_flesh());
  if (blow ? global::rune_quad && hit.damage > monster_hp : bursts_from(hit))
    return monster_death_violent(weapon.direction, true);
  monster_hp -= hit.damage;
  if (monster_hp <= (blow ? hit.damage : 0)) monster_death(true);
}

void NPCObject::touch_structure(Instance& structure) {
  if (current_state != seated || structure.is<DoorwallObject>()) meet_structure(structure);
}

void NPCObject::touch_world(Instance& wall) {
  if (current_state != seated) Super::touch_world(wall);
}

void NPCObject::touch_player(Instance& player) { meet_player(static_cast<PlayerObject&>(player)); }

void NPCObject::touch_creature(Instance& other) { make_room(other); }

void NPCObject::make_room(const Instance& other) {
  if (current_state != seated) Super::make_room(other);
}

void NPCObject::award(Kill kill) { award_kill(*this, kill, kill == Kill::telefragged); }
