#include "render/camera_helpers.h"

#include <cmath>

#include "core/globals_camera.h"
#include "core/hands_now.h"
#include "level/controller_object.h"
#include "player/cursor_object.h"
#include "player/player_object.h"
#include "runtime/numbers.h"
#include "runtime/room.h"

ViewRoll roll_of_blow(double strength) {
  const int side = chance::one_in(2) ? 1 : -1;
  return {side, clamped(std::trunc(strength * side / 2), -90, 90)};
}

void camera_damage(double amount) {
  if (!exists<ControllerObject>()) return;
  const ViewRoll roll = roll_of_blow(amount);
  global::camera_shake_direction = roll.side;
  global::camera_shake = roll.angle;
}

double view_edge(double centre, double view_size, double room_size) {
  if (room_size < view_size) return (room_size - view_size) / 2;
  return clamped(centre - view_size / 2, 0, room_size - view_size);
}

double camera_get_diagonal() { return std::hypot(view::width, view::height); }

void set_camera_and_cursor_to_player() {
  const PlayerObject* player = first<PlayerObject>();
  if (!player) return;
  view::x = view_edge(player->x, view::width, room::width());
  view::y = view_edge(player->y, view::height, room::height());

  constexpr double reach = 24;
  constexpr struct {
    double x, y;
  } ahead[] = {{reach, 0}, {0, -reach}, {-reach, 0}, {0, reach}};
  const int sector = std::abs(whole_of(std::floor((player->direction + 46) / 90)) % 4);
  for (CursorObject& cursor : all<CursorObject>()) {
    cursor.x = player->x + ahead[sector].x;
    cursor.y = player->y + ahead[sector].y;
    let_go_of_cursor();
    cursor.previous_x = view::x;
    cursor.previous_y = view::y;
  }
}
