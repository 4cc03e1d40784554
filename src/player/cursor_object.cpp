#include "player/cursor_object.h"

#include "core/globals_time.h"
#include "core/hands_now.h"
#include "core/preferences.h"
#include "core/screens.h"
#include "core/stick_cursor.h"
#include "level/globals_level.h"
#include "level/one_of_a_kind.h"
#include "player/globals_player.h"
#include "player/meters.h"
#include "player/player_object.h"
#include "runtime/keyboard.h"
#include "runtime/numbers.h"
#include "runtime/pointer.h"
#include "runtime/room.h"
#include "save/globals_save.h"

using namespace global;

void CursorObject::created() {
  if (leaves_as_second(*this)) return;
  image_speed = 0;
  reset_view_position();
}

void CursorObject::reset_view_position() {
  previous_x = view::x;
  previous_y = view::y;
}

void CursorObject::stand_at(double new_x, double new_y) {
  x = clamped(new_x, view::x, view::x + view::width);
  y = clamped(new_y, view::y, view::y + view::height);
}

void CursorObject::move(double across, double down) {
  if (!sequence_enabled) stand_at(x + across, y + down);
}

void CursorObject::bend(double across, double down, const Instance* anchor) {
  const Instance& centre = anchor ? *anchor : *this;
  const Position place = bent({x, y}, across, down, {centre.x, centre.y});
  x = place.x;
  y = place.y;
}

void CursorObject::step() {
  x += view::x - previous_x;
  y += view::y - previous_y;
  reset_view_position();
  if (sequence_enabled || follow_player_hand()) choose_look();
}

// False while the cursor has nothing to show: a pad that holds it at the player lets its stick go.
bool CursorObject::follow_player_hand() {
  const HandsNow hands = hands_now();
  was_led_ |= hands.point || hands.aim;
  if (hands.point) {
    stand_at(mouse::x(), mouse::y());
  } else if (hands.on_pad && config_gamepad_cursor) {
    if (!hands.aim) visible = false;
    if (!was_led_) lie_ahead();
    return hands.aim;
  } else if (config_controls == control_scheme::classic && !gui_save) {
    const double step = 5 * delta_speed;
    move(step * (held_in_level(key::right) - held_in_level(key::left)),
         step * (held_in_level(key::down) - held_in_level(key::up)));
  } else {
    stand_at(x, y);
  }
  return true;
}

// Whoever only walks sees by the flashlight where they go, and not where they come from.
void CursorObject::lie_ahead() {
  constexpr double distance = 64;
  if (const PlayerObject* player = first<PlayerObject>())
    stand_at(player->x + offset_x(distance, player->direction), player->y + offset_y(distance, player->direction));
}

void CursorObject::choose_look() {
  if (!config_gui) {
    if (hears_presses(Screen::level) && keyboard::pressed('P')) gui_cursor_point = !gui_cursor_point;
    visible = gui_cursor_point;
    return;
  }
  visible = gui_cursor && !sequence_enabled;
  if (!visible) return;
  if (a_meter_is_empty()) {
    sprite_index = "spr_legacy_cursor_dead";
  } else if (!player_infected) {
    sprite_index = "spr_legacy_cursor";
  } else {
    sprite_index = "spr_legacy_cursor_panic";
    if ((image_indexx += delta_speed) >= 2) image_indexx = 0;
  }
}
