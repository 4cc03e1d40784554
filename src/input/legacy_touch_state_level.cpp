/*
 * Runs the touch controls of play: buttons built from level_buttons, a movement stick and a cursor
 * pad. Each update handles the buttons first and passes those that hold a finger to the stick and
 * the pad, whose values then go to the players and cursors. The layout is read again on every
 * entry, which is how changes made in the editor arrive here.
 */
#include "input/legacy_touch_state_level.h"

#include <algorithm>

#include "core/globals_game.h"
#include "core/preferences.h"
#include "entities/screen/open_talk.h"
#include "input/touch_layout.h"
#include "level/level_map.h"
#include "player/combat_system_object.h"
#include "player/cursor_object.h"
#include "player/player_object.h"

using namespace global;

namespace {

// A button bound to the map needs the map to lie open, besides being wanted.
bool is_there(const LevelButton& button) {
  return button.is_wanted() && (button.when != LevelButton::When::map_is_open || map_lies_open());
}

}  // namespace

LegacyTouchStateLevel::LegacyTouchStateLevel(LegacyTouchController& controller) : LegacyTouchState(controller) {
  for (const LevelButton& plan : level_buttons) {
    TouchButton& button = buttons_.emplace_back(plan.make());
    button.on_press = plan.press;
    // Not every plan has a release; without one the button keeps the handler it was made with.
    if (plan.release) button.on_release = plan.release;
  }
  load_layout();
}

void LegacyTouchStateLevel::load_layout() {
  const TouchLayout layout = load_touch_layout();
  for (TouchButton& button : buttons_) button.button_user_preferences = layout.place_of(button);
  joystick_movement.joystick_user_preferences = layout.joystick;
  TouchButton::user_color_of_all_buttons = layout.color;
}

void LegacyTouchStateLevel::enter_state() { load_layout(); }

// Or the player would pick up whatever it walks over from now on, and a weapon would charge for ever.
void LegacyTouchStateLevel::exit_state() {
  // All of this must come before the inherited exit_state(), which lets go of the fingers: after
  // it, is_held() would find nothing to end.
  if (is_held("use_button")) interaction_down = false;
  for (CombatSystemObject& weapons : all<CombatSystemObject>()) {
    if (is_held("attack_button")) weapons.abort_attack();
    if (is_held("teleport_button")) weapons.abort_teleportation();
  }
  LegacyTouchState::exit_state();
}

bool LegacyTouchStateLevel::is_held(std::string_view id) const {
  return std::ranges::any_of(buttons_, [id](const TouchButton& one) { return one.button_id == id && one.device_on_use(); });
}

void LegacyTouchStateLevel::update_buttons() {
  std::vector<const TouchButton*> held;
  for (std::size_t i = 0; i < buttons_.size(); ++i) {
    TouchButton& button = buttons_[i];
    if (!is_there(level_buttons[i])) {
      // A button that vanishes under a finger lets go of it, so it isn't still held when it comes
      // back.
      button.reset_device();
      continue;
    }
    button.update();
    if (const auto is_lit = level_buttons[i].is_lit) button.show_lit(is_lit(button));
    if (button.device_on_use()) held.push_back(&button);
  }
  joystick_movement.update(held);
  touchpad_cursor.update(held);
  // Without a finger nothing is sent, not even zeros, so the stick and the pad don't overrule
  // other devices.
  if (joystick_movement.device_on_use())
    for (PlayerObject& player : all<PlayerObject>())
      player.set_joystick_move(joystick_movement.get_horizontal(), joystick_movement.get_vertical());
  if (touchpad_cursor.device_on_use())
    for (CursorObject& cursor : all<CursorObject>())
      cursor.move(touchpad_cursor.get_x_position(), touchpad_cursor.get_y_position());
}

void LegacyTouchStateLevel::reset_buttons() {
  for (TouchButton& button : buttons_) button.reset_device();
  joystick_movement.reset_device();
  touchpad_cursor.reset_device();
}

void LegacyTouchStateLevel::draw_buttons() const {
  // Passed to draw(): a button that covers the words of a talk gets the far lower value, so that
  // they can be read.
  constexpr double over_words = 0.08, usual = 0.5;
  for (std::size_t i = 0; i < buttons_.size(); ++i) {
    const TouchButton& button = buttons_[i];
    if (!is_there(level_buttons[i])) continue;
    button.draw(covers_a_talk(button.centre.x, button.centre.y, button.radius()) ? over_words : usual);
  }
  joystick_movement.draw();
}
