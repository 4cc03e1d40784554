#include <algorithm>
#include <cmath>
#include <utility>

#include "console/globals_cheats.h"
#include "core/game_centre.h"
#include "core/game_time.h"
#include "core/globals_camera.h"
#include "core/preferences.h"
#include "level/controller_object.h"
#include "level/globals_level.h"
#include "player/cursor_object.h"
#include "player/globals_player.h"
#include "player/meters.h"
#include "player/player_object.h"
#include "render/camera_helpers.h"
#include "render/part_explo_piece_object.h"
#include "runtime/clock.h"
#include "runtime/numbers.h"
#include "runtime/room.h"
#include "save/globals_save.h"
#include "world/levelflow/scripted_sequence_object.h"

using namespace global;

namespace {

constexpr double usual_inertia = 16, least_inertia = 1.5;
constexpr double furthest_lead = 64;

}  // namespace

void ControllerObject::end_step() {
  follow_player();
  roll_view();
}

void ControllerObject::follow_player() {
  const Instance* aimed_at = std::exchange(auto_aiming, false) ? auto_aiming_target_id.instance() : nullptr;
  const PlayerObject* player = first<PlayerObject>();
  if (!player) return;
  const bool looks_ahead = config_camera != 1;
  const bool helpless = a_meter_is_empty() || player_infected;
  // A running player is followed more closely.
  const double close = usual_inertia - 2 * walking_speed(player->spd);
  const auto lead_to = [&](const Instance& target, double from_x, double from_y, double inertia) {
    const double direction = direction_to(from_x, from_y, target.x, target.y);
    const double lead = std::min(furthest_lead, distance_between(x, y, target.x, target.y));
    follow(player->x + offset_x(lead, direction), player->y + offset_y(lead, direction), inertia);
  };

  if (looks_ahead && helpless) {
    follow(player->x, player->y, usual_inertia);
  } else if (aimed_at) {
    lead_to(*aimed_at, player->x, player->y, usual_inertia);
  } else if (sequence_enabled) {
    const auto* scene = first<ScriptedSequenceObject>();
    if (scene && !game_save_block) follow(scene->x, scene->y, close);
  } else if (!looks_ahead) {
    follow(player->x, player->y, usual_inertia);
  } else if (const CursorObject* cursor = first<CursorObject>(); cursor && !game_save_block) {
    if (config_camera_linear_move)
      lead_to(*cursor, x, y, close);
    else
      lead_to(*cursor, player->x, player->y, close);
  }
}

void ControllerObject::follow(double target_x, double target_y, double inertia) {
  const double share = eased_share(0.5 / std::max(inertia, least_inertia)), longest = 128 * frame_units();
  double shift_x = (target_x - x) * share, shift_y = (target_y - y) * share;
  const double length = std::hypot(shift_x, shift_y);
  if (length > longest) {
    shift_x *= longest / length;
    shift_y *= longest / length;
  }
  x += shift_x;
  y += shift_y;
  place_view();
}

void ControllerObject::place_view() {
  view::x = view_edge(x, view::width, room::width());
  view::y = view_edge(y, view::height, room::height());
  // Small windows show whole pixels only; others would tremble.
  if (config_resolution < 4) {
    view::x = std::floor(view::x);
    view::y = std::floor(view::y);
  }
}

void ControllerObject::look_at_once(double target_x, double target_y) {
  x = target_x;
  y = target_y;
  place_view();
  publish_view();
  begin_step();
}

void ControllerObject::roll_view() {
  if (cheat_no_shake) {
    camera_shake = 0;
  } else if (exists<PartExploPieceObject>()) {
    for (int jolts = clock_time::sixtieths(); jolts > 0; --jolts) {
      x += chance::whole(-4, 4);
      y += chance::whole(-4, 4);
    }
  }
  if (camera_shake_direction == 0 || approach(camera_shake, 0, 1)) camera_shake = camera_shake_direction = 0;
  view::angle = camera_shake + camera_angle;
}
