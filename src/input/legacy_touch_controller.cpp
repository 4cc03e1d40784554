/*
 * Chooses one of four control sets each frame from the room, the screens that are up and the
 * device in hand, gives it to the state machine and lets it update. The mouse is updated after
 * that, because whether it points depends on what the fingers have just done. The getters answer
 * from the level's controls only while these are the current state, and with false or 0 otherwise.
 */
#include "input/legacy_touch_controller.h"

#include "core/device_in_hand.h"
#include "core/preferences.h"
#include "core/screens.h"
#include "entities/screen/open_talk.h"
#include "input/legacy_gamepad.h"
#include "input/legacy_touch_state_editing_level.h"
#include "input/legacy_touch_state_level.h"
#include "input/legacy_touch_state_menu.h"
#include "level/globals_level.h"
#include "player/globals_player.h"
#include "player/player_object.h"
#include "runtime/keyboard.h"
#include "runtime/room.h"
#include "save/globals_save.h"

using namespace global;

struct LegacyTouchController::States {
  explicit States(LegacyTouchController& controller)
      : empty(controller), menu(controller), level(controller), editing_level(controller) {}
  LegacyTouchState empty;
  LegacyTouchStateMenu menu;
  LegacyTouchStateLevel level;
  LegacyTouchStateEditingLevel editing_level;
};

namespace {

bool is_cursor_led_by_keys() {
  return config_controls == control_scheme::classic && !gui_save && !sequence_enabled &&
         (held_in_level(key::left) || held_in_level(key::right) || held_in_level(key::up) || held_in_level(key::down));
}

}  // namespace

LegacyTouchController::LegacyTouchController() : state_(std::make_unique<States>(*this)) {
  state_machine.set_state(&state_->menu, true, false);
}
// Defined here because the unique_ptr can only delete States where the struct is complete.
LegacyTouchController::~LegacyTouchController() = default;

bool LegacyTouchController::is_menu() const {
  return state_->menu.is_menu() || sequence_enabled || is_up(Screen::pause);
}

AbstractState& LegacyTouchController::controls_of_this_screen() const {
  const Room room = room::current();
  if (room == Room("rm_langmenu") || room == Room("rm_disclaimer") || room == Room("rm_menu_logo"))
    return state_->empty;
  // Asked before is_menu(), since the editor is a page of the main or the pause menu and would
  // otherwise get the menu's buttons.
  if (is_up(Screen::touch_layout)) return state_->editing_level;
  // With another device in hand a question leaves the level's controls chosen, so update() goes on
  // updating the mouse.
  const bool finger_answers = device_in_hand() == Device::fingers && question_is_open();
  if (is_menu() || finger_answers) return state_->menu;
  if (room == Room("rm_newcore_test") || room == Room("rm_changelevel_test")) return state_->empty;
  return state_->level;
}

void LegacyTouchController::update() {
  AbstractState& controls = controls_of_this_screen();
  // The editor is live for all devices, because its buttons answer the mouse too.
  const bool are_live = device_in_hand() == Device::fingers || &controls == &state_->editing_level;
  state_machine.set_state(are_live ? &controls : &state_->empty, false, false);
  TouchDevice::begin_frame();
  if (player_infected) count_panic();
  state_machine.update_state(1);
  // Compares the controls that were chosen, not the current state: with the mouse in hand the
  // machine holds the empty state even in a level.
  if (&controls == &state_->level)
    mouse_.update();
  else
    mouse_.forget();
  mouse_pointing_.update(the<LegacyGamepad>()->is_right_stick_on_use() || get_cursor_pressed() ||
                         is_cursor_led_by_keys());
}

// Adds up the new presses of one frame: a right click together with two fingers that have just
// landed gives 3.
void LegacyTouchController::count_panic() const {
  int presses = mouse::pressed(mouse::right) ? 1 : 0;  // the left button is a finger, too
  for (int finger = 0; finger < touch::fingers; ++finger) presses += touch::pressed(finger) ? 1 : 0;
  for (PlayerObject& player : all<PlayerObject>()) player.do_panic(presses);
}

void LegacyTouchController::draw_gui() { state_machine.current_state->draw_state(0, 0); }

// False in a level, too, as long as no finger is the device in hand, for update() then sets the
// empty state.
bool LegacyTouchController::is_in_level() const { return state_machine.is_state(&state_->level); }

bool LegacyTouchController::get_movement_pressed() const {
  return is_in_level() && state_->level.joystick_movement.device_on_use();
}
double LegacyTouchController::get_movement_horizontal() const {
  return is_in_level() ? state_->level.joystick_movement.get_horizontal() : 0;
}
double LegacyTouchController::get_movement_vertical() const {
  return is_in_level() ? state_->level.joystick_movement.get_vertical() : 0;
}
bool LegacyTouchController::get_cursor_pressed() const {
  return is_in_level() && state_->level.touchpad_cursor.device_on_use();
}
double LegacyTouchController::get_cursor_x() const {
  return is_in_level() ? state_->level.touchpad_cursor.get_x_position() : 0;
}
double LegacyTouchController::get_cursor_y() const {
  return is_in_level() ? state_->level.touchpad_cursor.get_y_position() : 0;
}
void LegacyTouchController::reset_cursor() {
  if (is_in_level()) state_->level.touchpad_cursor.reset_device();
}

// The pad is read after the mouse: its stick takes over within the frame.
bool LegacyTouchController::is_mouse_pointing() const {
  return mouse_pointing_.is_pointing() && !the<LegacyGamepad>()->is_right_stick_on_use();
}
