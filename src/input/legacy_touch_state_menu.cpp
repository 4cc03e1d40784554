/*
 * Offers the touch buttons of menus and of the console and passes most presses to the gamepad
 * object's handlers, so a finger does what a pad would do. Buttons are addressed by their index,
 * and is_there() decides in each frame which of them are updated and drawn. Each press is also fed
 * to a code recognizer, which switches developer mode and with it the console buttons. While the
 * workshop is up, some buttons trade places.
 */
#include "input/legacy_touch_state_menu.h"


#include "console/dev_gameconsole_object.h"
#include "console/globals_console.h"
#include "console/repeat_last_command.h"
#include "core/console.h"
#include "core/globals_time.h"
#include "core/preferences.h"
#include "core/screens.h"
#include "entities/screen/open_talk.h"
#include "input/legacy_gamepad.h"
#include "level/globals_level.h"
#include "runtime/room.h"
#include "ui/death_screen_object.h"
#include "ui/toggle_help_menu.h"

using namespace global;

namespace {

using enum TouchButton::Anchor;

LegacyGamepad& pad() { return *the<LegacyGamepad>(); }

// The console moves its caret by how long a key is held.
using HoldTime = double DevGameconsoleObject::*;
// The pointer to a member lets the same three functions serve both directions. The time starts
// just above hold_actions_time, not at 0, grows by delta_speed while the button is held and is
// cleared on release.
void begin_hold(HoldTime time) {
  for (DevGameconsoleObject& console : all<DevGameconsoleObject>()) console.*time = console.hold_actions_time + 0.01;
}
void go_on_holding(HoldTime time) {
  for (DevGameconsoleObject& console : all<DevGameconsoleObject>()) console.*time += delta_speed;
}
void end_hold(HoldTime time) {
  for (DevGameconsoleObject& console : all<DevGameconsoleObject>()) console.*time = 0;
}

}  // namespace

// Two rounds of left, up, right and down, then left once more and back: ten presses in all.
const std::array<LegacyTouchStateMenu::Button, 10> LegacyTouchStateMenu::the_code = {
    previous_setting, previous_option, next_setting, next_option, previous_setting,
    previous_option,  next_setting,    next_option,  previous_setting, back};

// The rows stand in the order of Button, whose values are the indices into buttons_; a new button
// has to be added at the same position in both.
LegacyTouchStateMenu::LegacyTouchStateMenu(LegacyTouchController& controller)
    : LegacyTouchState(controller),
      buttons_{{
          {top_right, -64, 24, 0.85, "spr_touch_button_back"},
          {top_right, -32, 48, 1.5, "spr_touch_button_ok"},
          {middle_right, -44, -26, 1, "spr_touch_button_up"},
          {middle_right, -44, 26, 1, "spr_touch_button_down"},
          {middle_right, -66, 0, 1, "spr_touch_button_left"},
          {middle_right, -22, 0, 1, "spr_touch_button_right"},
          {top_left, 72, 24, 0.75, "spr_touch_button_pause"},
          {bottom_left, 18, -32, 1, "spr_touch_button_help"},
          {top_left, 18, 24, 1, "spr_touch_button_trash"},
          {top_right, -96, 24, 1, "spr_touch_button_console"},
          {top_right, -96, 59, 1, "spr_touch_button_quick_command"},
          {top_right, -167, 24, 1, "spr_touch_button_copy"},
          {top_right, -134, 24, 1, "spr_touch_button_paste"},
      }},
      the_k_code_({the_code.begin(), the_code.end()}, [this] { toggle_developer_mode(); }) {
  // Wraps each action so that the press also counts for the code, after the action is done.
  // Holding and releasing don't pass through here, so a long press counts once.
  const auto on_press = [this](Button button, std::function<void()> action) {
    buttons_[button].on_press = [this, button, action = std::move(action)] {
      action();
      the_k_code_.input(button);
    };
  };
  on_press(back, [] { pad().on_face2_pressed(); });
  on_press(ok, [] { pad().on_face1_pressed(); });
  on_press(previous_option, [] { pad().on_dpad_up_pressed(); });
  on_press(next_option, [] { pad().on_dpad_down_pressed(); });
  on_press(pause, [] { pad().on_start_pressed(); });
  on_press(help, toggle_help_menu);
  on_press(erase, [] { pad().on_face4_pressed(); });
  on_press(console, [] {
    // A second console isn't opened on top of one that exists.
    if (!exists<DevGameconsoleObject>()) open_console();
  });
  on_press(quick_command, repeat_last_command);
  on_press(copy, [] {
    for (DevGameconsoleObject& open : all<DevGameconsoleObject>()) open.copy();
  });
  on_press(paste, [] {
    for (DevGameconsoleObject& open : all<DevGameconsoleObject>()) open.paste();
  });
  buttons_[previous_option].on_hold = [] { pad().on_dpad_up_held(); };
  buttons_[next_option].on_hold = [] { pad().on_dpad_down_held(); };

  // Being constexpr, these can be used in the lambdas below without a capture.
  constexpr HoldTime left = &DevGameconsoleObject::left_holded_time, right = &DevGameconsoleObject::right_holded_time;
  // One press serves both the console's caret and the menu's setting; without a console the loop
  // in begin_hold() finds nothing to do.
  on_press(previous_setting, [] {
    begin_hold(left);
    pad().on_dpad_left_pressed();
  });
  on_press(next_setting, [] {
    begin_hold(right);
    pad().on_dpad_right_pressed();
  });
  buttons_[previous_setting].on_hold = [] {
    go_on_holding(left);
    pad().on_dpad_left_held();
  };
  buttons_[next_setting].on_hold = [] {
    go_on_holding(right);
    pad().on_dpad_right_held();
  };
  buttons_[previous_setting].on_release = [] { end_hold(left); };
  buttons_[next_setting].on_release = [] { end_hold(right); };
}

// The pause screen is left out here, and LegacyTouchController::is_menu() adds it. The loading
// room counts as a menu whatever screen is in front.
bool LegacyTouchStateMenu::is_menu() const {
  const Screen front = screen_in_front();
  return (front != Screen::level && front != Screen::pause) || room::current() == Room("rm_loading");
}

bool LegacyTouchStateMenu::is_there(Button button) const {
  const bool console_is_open = exists<DevGameconsoleObject>();
  switch (button) {
    // Stays during a pause, because is_menu() doesn't count that screen; update_buttons() lights
    // it then.
    case pause: return !is_menu();
    case help: {
      const DeathScreenObject* death = first<DeathScreenObject>();
      // Hidden during a death animation, but back once that has ended, even if the death screen is
      // still there.
      return !sequence_enabled && !question_is_open() && !console_is_open && !(death && death->deathAnimationIsPlaying);
    }
    case erase: return lists_what_pads_delete();
    case console: return config_mobile_developer_mode && !console_is_open;
    case quick_command: return config_mobile_developer_mode && !console_is_open && quick_last_command_enabled;
    case copy:
    case paste: return console_is_open;
    default: return true;
  }
}

void LegacyTouchStateMenu::give_way_to_workshop() {
  // The swap below undoes itself when done twice, so it may run only once per change: on opening
  // the workshop and again on closing it.
  if (is_up(Screen::workshop) == below_workshop_) return;
  below_workshop_ = !below_workshop_;
  // After the swap other_places_ holds the places the buttons had before, ready for the way back.
  for (Place& place : other_places_) {
    TouchButton& button = buttons_[place.button];
    std::swap(button.anchor, place.anchor);
    std::swap(button.button_xoffset, place.x);
    std::swap(button.button_yoffset, place.y);
    std::swap(button.scale, place.scale);
  }
}

void LegacyTouchStateMenu::update_buttons() {
  give_way_to_workshop();
  // Both console buttons grow only while the console button is there, so an open console halts
  // them.
  if (is_there(console)) grow_console_buttons();
  for (std::size_t i = 0; i < button_count; ++i) {
    if (is_there(static_cast<Button>(i)))
      buttons_[i].update();
    else
      buttons_[i].reset_device();
  }
  buttons_[pause].show_lit(is_up(Screen::pause));
}

// Out of nothing, after the code was entered.
void LegacyTouchStateMenu::grow_console_buttons() {
  // From 0.01 in steps of 0.05, full size takes about twenty updates. The quick command grows
  // along even while it is hidden and so has its size when it appears.
  for (const Button button : {console, quick_command}) {
    double scale = buttons_[button].get_scale();
    approach(scale, 1, 0.05);
    buttons_[button].set_scale(scale);
  }
}

void LegacyTouchStateMenu::toggle_developer_mode() {
  config_mobile_developer_mode = !config_mobile_developer_mode;
  config_save();
  // Switching off needs no more, as is_there() hides both buttons by the preference.
  if (!config_mobile_developer_mode) return;
  // Starts almost at nothing, from where grow_console_buttons() takes over.
  for (const Button button : {console, quick_command}) buttons_[button].set_scale(0.01);
}

void LegacyTouchStateMenu::reset_buttons() {
  for (TouchButton& button : buttons_) button.reset_device();
}

void LegacyTouchStateMenu::exit_state() {
  LegacyTouchState::exit_state();
  // A code entered halfway is forgotten, so its presses can't be completed on the next visit.
  the_k_code_.clear_user_input();
}

void LegacyTouchStateMenu::draw_buttons() const {
  for (std::size_t i = 0; i < button_count; ++i)
    if (is_there(static_cast<Button>(i))) buttons_[i].draw();
}
