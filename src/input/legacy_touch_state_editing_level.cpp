/*
 * Lets the player drag, resize and recolour copies of the level's buttons and writes the result to
 * the layout file. Until then, places and sizes live in the copies' own preferences, but the
 * colour lies in a static of TouchButton, which is why leaving reads the saved one again. The two
 * toggles are preferences that are saved at once, so cancelling puts back the values noted in
 * enter_state(). Press handlers only note what is dragged or was touched last; drag() moves it at
 * the end of each update.
 */
#include "input/legacy_touch_state_editing_level.h"

#include <algorithm>

#include "core/clipboard.h"
#include "core/message_box.h"
#include "core/preferences.h"
#include "core/screens.h"
#include "input/level_buttons.h"
#include "input/touch_joystick.h"
#include "input/touch_layout_backup.h"
#include "runtime/dialog.h"
#include "runtime/draw.h"
#include "runtime/files.h"
#include "runtime/json.h"
#include "runtime/shader.h"
#include "ui/menu_object.h"
#include "ui/pause_object.h"

using namespace global;

struct LegacyTouchStateEditingLevel::Control {
  enum class Kind { action, toggle, resizes };  // only those that resize answer while a button is dragged
  double x, y, size_factor;
  Sprite symbol;
  void (LegacyTouchStateEditingLevel::*press)();
  Kind kind = Kind::action;
  // Points to the preference that is read in each frame to light the button; null for controls
  // that have no such state.
  bool* is_lit = nullptr;
};

// The order counts: control_buttons_ is built in parallel to it, and joystick_lock is the index of
// the fifth entry.
const std::array<LegacyTouchStateEditingLevel::Control, 9> LegacyTouchStateEditingLevel::controls = {{
    {40, 0, 1, "spr_touch_button_cancel", &LegacyTouchStateEditingLevel::exit_and_discard_changes},
    {0, 0, 1, "spr_touch_button_reset", &LegacyTouchStateEditingLevel::reset_to_default},
    {-40, 0, 1, "spr_touch_button_done", &LegacyTouchStateEditingLevel::exit_with_save},
    {0, -40, 1, "spr_touch_button_adv", &LegacyTouchStateEditingLevel::toggle_advanced_buttons, Control::Kind::toggle,
     &config_mobile_advanced_buttons},
    {-40, -40, 1, "spr_touch_button_joystick_locked", &LegacyTouchStateEditingLevel::toggle_joystick_lock,
     Control::Kind::toggle, &config_mobile_joystic_locked},
    {-33, 30, 0.75, "spr_touch_button_copy", &LegacyTouchStateEditingLevel::copy_preferences},
    {-6, 30, 0.75, "spr_touch_button_paste", &LegacyTouchStateEditingLevel::paste_preferences},
    {-71, -47, 0.75, "spr_touch_button_up", &LegacyTouchStateEditingLevel::scale_up, Control::Kind::resizes},
    {-71, -22, 0.75, "spr_touch_button_down", &LegacyTouchStateEditingLevel::scale_down, Control::Kind::resizes},
}};

namespace {

// The editor has no flag of its own: it is up as long as the main or the pause menu shows its
// page.
template <class Host>
bool edits_layout() {
  const Host* host = first<Host>();
  return host && host->shows(MenuPage::options_touch_preferences);
}
bool layout_is_edited() { return edits_layout<MenuObject>() || edits_layout<PauseObject>(); }

// Only leaves the page; the state is replaced when the controller no longer finds the screen up.
void exit_editor() {
  if (MenuObject* menu = first<MenuObject>())
    menu->page().handle_back_action();
  else if (PauseObject* pause = first<PauseObject>())
    pause->page().handle_back_action();
}

const ScreenShown touch_layout(Screen::touch_layout, layout_is_edited, [](Press press) {
  if (press == Press::back) exit_editor();
});

constexpr std::size_t joystick_lock = 4;  // of the controls
constexpr double marker_size_factor = 2;
constexpr double furthest_right = 127;    // of the stick, which belongs to the left hand

// An accepted press shines twice as brightly as usual, a refused one not at all; a release ends either.
void show_answer(TouchButton& button, bool accepted) {
  button.brightness = accepted ? 2 * TouchButton::add_brightness : 0;
}

// What wasn't saved is forgotten, in menus too.
void show_saved_color() { TouchButton::user_color_of_all_buttons = load_touch_layout().color; }

// Tells the player about a failure and returns false, so that callers can leave the editor as it
// is.
bool save_or_say_so(std::string_view text) {
  const bool saved = save_touch_layout(text);
  if (!saved) show_message_smart("ERROR! Can't write the file \"" + std::string(touch_layout_path) + "\".");
  return saved;
}

}  // namespace

LegacyTouchStateEditingLevel::LegacyTouchStateEditingLevel(LegacyTouchController& controller)
    : LegacyTouchState(controller),
      joystick_movement_(TouchButton::Anchor::none, TouchJoystick::default_place.x, TouchJoystick::default_place.y,
                         marker_size_factor, "spr_touch_button_base_circle") {
  // Comes before the colour is loaded, as that is read from the layout file.
  touch_layout_backup::restore();
  show_saved_color();
  // The handlers set by make_movable() keep references to the elements, and so do dragged_ and
  // last_holded_button_. If the vector grew beyond this reserve, they would dangle.
  buttons_.reserve(level_buttons.size());
  for (const LevelButton& plan : level_buttons) make_movable(buttons_.emplace_back(plan.make()));
  make_movable(joystick_movement_);

  // Reserved for the same reason: on_press and on_release capture the button by reference. The
  // control they capture is an element of a static array and outlives them.
  control_buttons_.reserve(controls.size());
  for (const Control& control : controls) {
    TouchButton& button = control_buttons_.emplace_back(TouchButton::Anchor::centre, control.x, control.y,
                                                        control.size_factor, control.symbol);
    button.background_sprite = "spr_touch_button_base_square";
    button.is_square = button.answers_mouse = true;
    button.on_press = [this, &control, &button] {
      // Resizing needs a button that was touched before and works while it is still held.
      // Everything else is refused during a drag or while the colour wheel is open.
      const bool accepted = control.kind == Control::Kind::resizes
                                ? last_holded_button_ != nullptr
                                : !dragged_ && !all_buttons_color_picker_.is_open();
      // Toggles are left out here and on release, because show_lit() shows their state in every
      // update.
      if (control.kind != Control::Kind::toggle) show_answer(button, accepted);
      if (accepted) (this->*control.press)();
    };
    button.on_release = [&control, &button] {
      if (control.kind != Control::Kind::toggle) button.brightness = TouchButton::add_brightness;
    };
  }
}

// Allows one drag at a time: a second button touched meanwhile is refused and goes dark. Release
// clears dragged_ but not last_holded_button_, so the size controls still know their button after
// the finger has left it.
void LegacyTouchStateEditingLevel::make_movable(TouchButton& button) {
  button.answers_mouse = true;
  button.on_press = [this, &button] {
    const bool accepted = !dragged_ && !all_buttons_color_picker_.is_open();
    show_answer(button, accepted);
    if (!accepted) return;
    dragged_ = last_holded_button_ = &button;
    // A button keeps its distance to the finger, the stick comes to it.
    drag_point_ = &button == &joystick_movement_ ? button.centre
                                                 : Position{touch::gui_x(button.device), touch::gui_y(button.device)};
  };
  button.on_release = [this, &button] {
    // A refused button is released, too, and must not end the drag of another one.
    if (dragged_ == &button) dragged_ = nullptr;
    button.brightness = TouchButton::add_brightness;
  };
}

void LegacyTouchStateEditingLevel::enter_state() {
  for (std::vector<TouchButton>* all : {&buttons_, &control_buttons_})
    for (TouchButton& button : *all) button.brightness = button.locked ? TouchButton::add_brightness : 0;
  joystick_movement_.brightness = 0;
  show(load_touch_layout());
  // Noted for exit_and_discard_changes(), since the toggles overwrite the preferences at once.
  last_mobile_advanced_buttons_ = config_mobile_advanced_buttons;
  last_mobile_joystick_lock_ = config_mobile_joystic_locked;
  all_buttons_color_picker_.close();
  dragged_ = last_holded_button_ = nullptr;
}

void LegacyTouchStateEditingLevel::exit_state() {
  LegacyTouchState::exit_state();
  show_saved_color();
}

// A finger is offered to the wheel first, then to the controls: a button that was dragged over them can't hide the way
// out.
void LegacyTouchStateEditingLevel::update_buttons() {
  all_buttons_color_picker_.update();
  for (std::size_t i = 0; i < controls.size(); ++i) {
    control_buttons_[i].update();
    if (controls[i].is_lit) control_buttons_[i].show_lit(*controls[i].is_lit);
  }
  // Set anew in each update, because cancelling changes the preference as well as the toggle does.
  control_buttons_[joystick_lock].foreground_sprite =
      config_mobile_joystic_locked ? Sprite("spr_touch_button_joystick_locked") : Sprite("spr_touch_button_joystick_dynamic");

  // A copy that isn't shown lets go of its finger, so it can't be dragged unseen.
  const auto update_if = [](TouchButton& button, bool there) {
    if (there)
      button.update();
    else
      button.reset_device();
  };
  for (std::size_t i = 0; i < buttons_.size(); ++i) update_if(buttons_[i], level_buttons[i].is_wanted());
  update_if(joystick_movement_, config_mobile_joystic_locked);
  if (dragged_) drag();
}

void LegacyTouchStateEditingLevel::drag() {
  // Ends a drag whose button has lost its finger, for instance because update_if() has just reset
  // it.
  if (!dragged_->device_on_use()) {
    dragged_ = nullptr;
    return;
  }
  Position finger = {touch::gui_x(dragged_->device), touch::gui_y(dragged_->device)};
  // The finger is limited, not the stick, and the limited point is kept for the next update. From
  // 120 to 150 the stick moves by 7 to 127, and when the finger comes back to 110 it moves by 17
  // to the left, staying under the finger.
  if (dragged_ == &joystick_movement_) finger.x = std::min(finger.x, furthest_right);
  dragged_->button_user_preferences.x += finger.x - drag_point_.x;
  dragged_->button_user_preferences.y += finger.y - drag_point_.y;
  drag_point_ = finger;
}

// Needs last_holded_button_ to be set, which on_press has checked for the size controls. The stick
// is passed over, as the layout keeps only its place.
void LegacyTouchStateEditingLevel::resize(int percent) {
  constexpr int smallest = 20;
  if (last_holded_button_ == &joystick_movement_) return;
  int& scale = last_holded_button_->button_user_preferences.scale;
  // A scale of 25 shrinks to 20, not 15, and stays there. One that is already below 20, say 5,
  // isn't touched by shrinking, and growing lifts it to 20 at once.
  if (percent > 0 || scale > smallest) scale = std::max(smallest, scale + percent);
}

void LegacyTouchStateEditingLevel::reset_buttons() {
  for (std::vector<TouchButton>* all : {&buttons_, &control_buttons_})
    for (TouchButton& button : *all) button.reset_device();
  joystick_movement_.reset_device();
  all_buttons_color_picker_.reset_device();
  dragged_ = nullptr;
}

// Replaces the inherited drawing, so neither a frozen game nor another screen hides the editor.
void LegacyTouchStateEditingLevel::draw_state(double, double) {
  draw::sprite("spr_menu_pause", 0, -80, -16);
  draw_buttons();
}

void LegacyTouchStateEditingLevel::draw_buttons() const {
  for (std::size_t i = 0; i < buttons_.size(); ++i)
    if (level_buttons[i].is_wanted()) buttons_[i].draw();
  if (config_mobile_joystic_locked) {
    // This marker isn't drawn by TouchButton::draw(), so its brightness has to be handed to the
    // shader here.
    shader::use(shader::Program::touch_button);
    shader::set(shader::Program::touch_button, "brightness", joystick_movement_.brightness);
    draw_touch_stick(joystick_movement_.centre, joystick_movement_.radius(), joystick_movement_.centre);
    shader::use(shader::Program::none);
  }
  for (const TouchButton& button : control_buttons_) button.draw();
  all_buttons_color_picker_.draw();
}

// The layout.

TouchLayout LegacyTouchStateEditingLevel::layout() const {
  TouchLayout layout;
  for (const TouchButton& button : buttons_) layout.buttons[button.button_id] = button.button_user_preferences;
  layout.joystick = {joystick_movement_.button_user_preferences.x, joystick_movement_.button_user_preferences.y};
  layout.color = TouchButton::user_color_of_all_buttons;
  return layout;
}

void LegacyTouchStateEditingLevel::show(const TouchLayout& layout) {
  for (TouchButton& button : buttons_) button.button_user_preferences = layout.place_of(button);
  // Fields that aren't named take their defaults, so the marker gets nothing but its place from a
  // layout.
  joystick_movement_.button_user_preferences = {.x = layout.joystick.x, .y = layout.joystick.y};
  TouchButton::user_color_of_all_buttons = layout.color;
}

void LegacyTouchStateEditingLevel::exit_with_save() {
  // When writing fails, the editor stays open with all changes, and the backup is kept.
  if (!save_or_say_so(write_touch_layout(layout()))) return;
  touch_layout_backup::drop();
  exit_editor();
}

void LegacyTouchStateEditingLevel::reset_to_default() {
  touch_layout_backup::drop();
  // Shows an empty layout, that is the defaults; the layout file is only written when the player
  // is done.
  show({});
}

void LegacyTouchStateEditingLevel::exit_and_discard_changes() {
  // A paste has already overwritten the layout file, so the backup must be back before
  // show_saved_color() reads the colour from it.
  touch_layout_backup::restore();
  exit_editor();
  config_mobile_advanced_buttons = last_mobile_advanced_buttons_;
  config_mobile_joystic_locked = last_mobile_joystick_lock_;
  config_save();
  show_saved_color();
}

void LegacyTouchStateEditingLevel::toggle_advanced_buttons() {
  config_mobile_advanced_buttons = !config_mobile_advanced_buttons;
  config_save();
}

void LegacyTouchStateEditingLevel::toggle_joystick_lock() {
  config_mobile_joystic_locked = !config_mobile_joystic_locked;
  config_save();
}

void LegacyTouchStateEditingLevel::copy_preferences() {
  // The file only decides whether there is something to copy; the text is made from the layout on
  // show, with changes that aren't saved yet.
  if (!files::exists(touch_layout_path)) return;
  attempt_clipboard_set_text(write_touch_layout(layout(), CopyFor::others));
  show_message_smart("Copied to clipboard");
}

void LegacyTouchStateEditingLevel::paste_preferences() {
  const std::string text = attempt_clipboard_get_text();
  const json::Result parsed = json::parse(text);
  // Valid JSON isn't enough: a list or a number is refused, too, before anything is written.
  if (!parsed || !parsed.value.as_record()) {
    debug::log(parsed ? "Pasted touch preferences config didn't contain valid structure !" : parsed.error);
    show_message_smart("Clipboard didn't contain valid touch preferences string");
    return;
  }
  // Made before the file is overwritten, so that cancelling can undo the paste.
  touch_layout_backup::make();
  // The text is saved as it came and then loaded, so the editor shows what a level would read from
  // it. If it can't be written, the layout on show stays.
  if (save_or_say_so(text)) show(load_touch_layout());
}
