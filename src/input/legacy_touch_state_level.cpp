#include "input/legacy_touch_state_level.h"

#include <algorithm>
#include <string_view>

#include "console/globals_console.h"
#include "core/globals_game.h"
#include "core/preferences.h"
#include "input/touch_layout.h"
#include "level/controller_object.h"
#include "player/player_object.h"
#include "ui/cursor_object.h"

using namespace global;

namespace {

constexpr std::size_t use_button = 0;

// Whoever aims with the mouse strikes at what stands beneath these, too, and has keys for what they do.
bool is_in_the_way_of_the_mouse(std::string_view id) {
  constexpr std::string_view buttons_of_the_fight[] = {
      "attack_button",        "toggle_target_button",          "next_target_button",
      "switch_weapon_button", "switch_weapon_modifier_button", "switch_teleport_modifier_button",
      "teleport_button",      "sorcery_button"};
  constexpr int shooter = 2;
  return config_controls == shooter && std::ranges::find(buttons_of_the_fight, id) != std::end(buttons_of_the_fight);
}

bool is_there(const LevelButton& button) {
  switch (button.when) {
    case LevelButton::When::always: return true;
    case LevelButton::When::map_is_open: return exists<ControllerObject>() && first<ControllerObject>()->map.enabled;
    case LevelButton::When::advanced_buttons: return config_mobile_advanced_buttons;
    case LevelButton::When::developer_mode: return config_mobile_developer_mode;
    case LevelButton::When::quick_command: return config_mobile_developer_mode && quick_last_command_enabled;
  }
  return false;
}

}  // namespace

LegacyTouchStateLevel::LegacyTouchStateLevel(LegacyTouchController& controller) : LegacyTouchState(controller) {
  for (const LevelButton& plan : level_buttons) {
    TouchButton& button = buttons_.emplace_back(plan.make());
    button.on_press = plan.press;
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

void LegacyTouchStateLevel::exit_state() {
  // Or the player would pick up whatever it walks over from now on.
  if (buttons_[use_button].device_on_use()) interaction_down = false;
  LegacyTouchState::exit_state();
  mouse_.forget();
}

void LegacyTouchStateLevel::update_buttons() {
  std::vector<const TouchButton*> held;
  for (std::size_t i = 0; i < buttons_.size(); ++i) {
    TouchButton& button = buttons_[i];
    if (!is_there(level_buttons[i])) {
      button.reset_device();
      continue;
    }
    button.only_for_fingers = is_in_the_way_of_the_mouse(level_buttons[i].id);
    button.update();
    if (const auto is_lit = level_buttons[i].is_lit) button.show_lit(is_lit(button));
    if (button.device_on_use()) held.push_back(&button);
  }
  joystick_movement.update(held);
  touchpad_cursor.update(held);
  if (joystick_movement.device_on_use())
    for (PlayerObject& player : all<PlayerObject>())
      player.set_joystick_move(joystick_movement.get_horizontal(), joystick_movement.get_vertical());
  if (touchpad_cursor.device_on_use())
    for (CursorObject& cursor : all<CursorObject>())
      cursor.move(touchpad_cursor.get_x_position(), touchpad_cursor.get_y_position());
  mouse_.update();
}

void LegacyTouchStateLevel::reset_buttons() {
  for (TouchButton& button : buttons_) button.reset_device();
  joystick_movement.reset_device();
  touchpad_cursor.reset_device();
}

void LegacyTouchStateLevel::draw_buttons() const {
  for (std::size_t i = 0; i < buttons_.size(); ++i)
    if (is_there(level_buttons[i])) buttons_[i].draw();
  joystick_movement.draw();
}
