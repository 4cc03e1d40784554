#include "render/camera_helpers.h"

#include <cmath>

#include "core/globals_camera.h"
#include "core/hands_now.h"
#include "level/controller_object.h"
#include "newcore/render/camera.h"
#include "player/cursor_object.h"
#include "player/player_object.h"
#include "runtime/numbers.h"
#include "runtime/room.h"

void camera_damage(double amount) {
  if (!exists<ControllerObject>()) return;
  const int side = chance::one_in(2) ? 1 : -1;
  global::camera_shake_direction = side;
  global::camera_shake = clamped(std::trunc(amount * side / 2), -90, 90);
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
  const int sector = std::abs(static_cast<int>(std::floor((player->direction + 46) / 90)) % 4);
  for (CursorObject& cursor : all<CursorObject>()) {
    cursor.x = player->x + ahead[sector].x;
    cursor.y = player->y + ahead[sector].y;
    let_go_of_cursor();
    cursor.previous_x = view::x;
    cursor.previous_y = view::y;
  }
}
