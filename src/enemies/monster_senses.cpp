#include <algorithm>
#include <cmath>
#include <vector>

#include "console/globals_cheats.h"
#include "core/game_time.h"
#include "core/globals_game.h"
#include "enemies/enemy_object.h"
#include "entities/world/door_entity.h"
#include "level/globals_level.h"
#include "player/cursor_object.h"
#include "player/globals_player.h"
#include "player/meters.h"
#include "player/player_object.h"
#include "runtime/collision.h"
#include "runtime/draw.h"
#include "save/globals_save.h"
#include "world/walls/walls.h"

namespace {

constexpr double field_of_view = 45;  // degrees to either side
constexpr double shot_is_heard = 180;
constexpr double crawling_is_felt = 48;

double reach_of(const MonsterKind& kind) { return global::flashlight ? 2 * kind.sight : kind.sight; }

bool wall_between(const Instance& a, const Instance& b) {
  return collision::line<SolidwallObject>(a.x, a.y, b.x, b.y);
}

// A door hides the player until it is well open. What is seen through the gap is no alarm yet.
bool door_between(const Instance& a, const Instance& b, bool still_opening) {
  static std::vector<Instance*> doors;
  collision::all_on_line(a.x, a.y, b.x, b.y, DoorEntity::type(), doors,
                         still_opening ? collision::Shape::box : collision::Shape::precise);
  return std::any_of(doors.begin(), doors.end(), [&](const Instance* hit) {
    const DoorEntity& door = static_cast<const DoorEntity&>(*hit);
    return !door.e_door_open || (still_opening && !door.lets_pass());
  });
}

}  // namespace

void EnemyObject::hunt() {
  walked_ = spd > 0;
  spd = 0;
  if (global::gui_save || global::game_freeze) return;
  if (!global::sequence_enabled && !global::cheat_notarget) monster_target();
  monster_move(kind.speed, &SolidstructureObject::type());
}

void EnemyObject::monster_target() {
  if (!player_alive()) {
    if (!wpt) stand();
    return;
  }
  PlayerObject* player = first<PlayerObject>();
  if (!on_alert) {
    wander(walked_);
    if (player) look_out(*player);
  } else if (!wpt) {
    chase(player);
  }
}

void EnemyObject::look_out(PlayerObject& player) {
  const double distance = distance_between(x, y, player.x, player.y);
  const double noise = global::player_noise_radius;
  const bool seen = collision::gap(*this, player) <= reach_of(kind) &&
                    std::abs(angle_difference(direction_to(x, y, player.x, player.y), direction)) <= field_of_view;
  const bool heard = distance <= noise || (player.shot_moment && distance <= shot_is_heard);
  const bool felt = noise <= crawling_is_felt && distance <= crawling_is_felt + noise && !global::player_maniac_state;
  if (!seen && !heard && !felt) return;
  if (wall_between(*this, player) || door_between(*this, player, false)) return;

  if (felt) player.scary_crawling = true;
  if ((!seen && !heard) || wpt || door_between(*this, player, true)) return;
  monster_audio_play(snd_alert);
  on_alert = true;
}

void EnemyObject::chase(const PlayerObject* player) {
  if (player) {
    xx = player->x;
    yy = player->y;
  }
  if (player && collision::gap(*this, *player) <= reach_of(kind) && !wall_between(*this, *player)) {
    forget_player_timer = 0;
    return;
  }
  forget_player_timer += frame_units();
  if (forget_player_timer <= kind.forget + monster_chase_time) return;
  monster_chase_time = chance::whole(-25, 50);
  forget_player_timer = 0;
  on_alert = false;
  stand();
}

void EnemyObject::monster_alert() {
  const bool cries = snd_pain && snd_pain != Sound("sound_NULL") && !sound::playing(snd_pain) && chance::one_in(5);
  if (cries) monster_audio_play(snd_pain);
  if (global::cheat_notarget) return;
  if (!cries && !on_alert) monster_audio_play(snd_alert);
  on_alert = true;
}

// What it sees and hears, for developers who point at it.
void EnemyObject::monster_target_debug() const {
  const CursorObject* cursor = first<CursorObject>();
  if (!cursor || collision::gap(*this, *cursor) >= 16) return;
  const draw::Keep keep;
  draw::set_color(65280);
  for (const double aside : {-1.0, -0.5, 0.0, 0.5, 1.0}) {
    const double way = direction + aside * field_of_view;
    draw::line(x, y, x + offset_x(reach_of(kind), way), y + offset_y(reach_of(kind), way));
  }
  draw::set_color(65535);
  draw::circle(x, y, global::player_noise_radius, true);
  if (global::player_noise_radius <= crawling_is_felt) {
    draw::set_color(255);
    draw::circle(x, y, crawling_is_felt + global::player_noise_radius, true);
  }
  draw::set_color(4235519);
  draw::circle(x, y, shot_is_heard, true);
}
