/*
 * Turns the player's arrangement of the level's controls into JSON and back, and keeps it in a
 * file. Buttons are stored as shifts from their default places, the joystick as a full position in
 * the text but as a shift in memory. Buttons and a joystick that were left alone are not written,
 * and reading fills in their defaults. A copy for others also carries the window's size, from
 * which the reader works out how far the anchors lie apart on the two devices.
 */
#include "input/touch_layout.h"

#include <cmath>
#include <optional>

#include "core/screen_anchors.h"
#include "input/level_buttons.h"
#include "input/touch_joystick.h"
#include "runtime/dialog.h"
#include "runtime/files.h"
#include "runtime/json.h"
#include "runtime/numbers.h"
#include "runtime/window.h"

namespace {

constexpr const char* joystick_id = "joystick_movement";

std::optional<double> number_in(const Record& record, std::string_view name) {
  const Value* value = record.find(name);
  // A member that is missing, of another kind, infinite or not a number counts as not given.
  if (!value || !value->is(Value::Kind::number) || !std::isfinite(value->number())) return std::nullopt;
  return value->number();
}

const Record& object_in(const Record& record, std::string_view name) {
  // Lives as long as the program, so the reference stays valid and nested lookups need no null
  // checks.
  static const Record nothing;
  const Record* object = record.get(name).as_record();
  return object ? *object : nothing;
}

// The button's anchor on the device that made the copy, as seen from the one on this device.
Position shift_of(const LevelButton& button, const std::optional<GuiAnchors>& there) {
  // A text without a reference size was made for this device and is taken as it stands.
  if (!there) return {};
  const int anchor = static_cast<int>(button.anchor);
  const Position from = get_selected_anchor_offset_from_window_gui_anchor(anchor, *there);
  const Position here = get_selected_anchor_offset_from_window_gui_anchor(anchor);
  // Added to the button's shift, this cancels the local anchor. With an anchor at x 480 there and
  // 440 here it gives 40, and the button stands at the same GUI position as on the other device.
  return {from.x - here.x, from.y - here.y};
}

TouchButtonUserPreferences read_button(const Record& given, Position shift) {
  const std::optional<double> x = number_in(given, "x"), y = number_in(given, "y"), scale = number_in(given, "scale");
  TouchButtonUserPreferences button;
  // The writer stores x and y together or not at all, and only a full pair is corrected for the
  // other device. A button with just a scale stays at its default place by the local anchor. A
  // lone coordinate counts only beside a scale.
  if (x && y) {
    button.x = *x + shift.x;
    button.y = *y + shift.y;
  } else if (scale) {
    button.x = x.value_or(0);
    button.y = y.value_or(0);
  }
  if (scale) button.scale = whole_of(std::round(*scale));
  return button;
}

}  // namespace

// A button that the player hasn't changed has no entry and gets the defaults: no shift and 100
// percent.
TouchButtonUserPreferences TouchLayout::place_of(const TouchButton& button) const {
  const auto found = buttons.find(button.button_id);
  return found == buttons.end() ? TouchButtonUserPreferences() : found->second;
}

// On unreadable text the result is a default layout and the reason goes to error, which may be
// null. On success error isn't touched, so it has to be empty beforehand if the caller tests it.
TouchLayout read_touch_layout(std::string_view text, std::string* error) {
  TouchLayout layout;
  const json::Result parsed = json::parse(text);
  const Record* root = parsed.value.as_record();
  if (!parsed || !root) {
    if (error) *error = parsed ? "Touch preferences config file didn't contain valid structure !" : parsed.error;
    return layout;
  }

  std::optional<GuiAnchors> there;
  const Record& reference = object_in(*root, "resolution_reference");
  const double width = number_in(reference, "width").value_or(0), height = number_in(reference, "height").value_or(0);
  // Both sides must be above zero; half a reference is treated as none.
  if (width > 0 && height > 0) there = window_get_gui_anchor(width, height);

  const Record& buttons = object_in(*root, "buttons");
  // The table leads, not the text: ids that no level button has are dropped.
  for (const LevelButton& button : level_buttons)
    if (const Record* given = buttons.get(button.id).as_record())
      layout.buttons[button.id] = read_button(*given, shift_of(button, there));

  const Record& stick = object_in(object_in(*root, "joysticks"), joystick_id);
  const std::optional<double> x = number_in(stick, "x"), y = number_in(stick, "y");
  // The text holds the full position and the layout only the shift: x 100 becomes 30, as the
  // default is 70. Both coordinates are needed.
  if (x && y) layout.joystick = {*x - TouchJoystick::default_place.x, *y - TouchJoystick::default_place.y};

  const std::optional<double> color = number_in(*root, "all_buttons_color");
  // The range is checked before the cast, because converting a number that doesn't fit has no
  // defined result. Otherwise the default colour stays.
  if (color && *color >= 0 && *color <= color::white) layout.color = static_cast<Color>(*color);
  return layout;
}

std::string write_touch_layout(const TouchLayout& layout, CopyFor whom) {
  const Value root = Value::record(), buttons = Value::record(), joysticks = Value::record();
  for (const auto& [id, place] : layout.buttons) {
    const Value button = Value::record();
    // Either coordinate brings both along, since the reader wants a pair. Rounding goes down, so
    // -3.5 is stored as -4.
    if (place.x != 0 || place.y != 0) {
      (*button.as_record())["x"] = std::floor(place.x);
      (*button.as_record())["y"] = std::floor(place.y);
    }
    if (place.scale != 100) (*button.as_record())["scale"] = place.scale;
    // A button at its default place and size leaves no entry.
    if (!button.as_record()->empty()) (*buttons.as_record())[id] = button;
  }
  if (layout.joystick.x != 0 || layout.joystick.y != 0) {
    const Value stick = Value::record();
    (*stick.as_record())["x"] = TouchJoystick::default_place.x + layout.joystick.x;
    (*stick.as_record())["y"] = TouchJoystick::default_place.y + layout.joystick.y;
    (*joysticks.as_record())[joystick_id] = stick;
  }
  Record& members = *root.as_record();
  members["buttons"] = buttons;
  members["joysticks"] = joysticks;
  members["all_buttons_color"] = layout.color;
  // The player's own text has no reference size, so reading it back shifts nothing.
  if (whom == CopyFor::others) {
    const Value reference = Value::record();
    (*reference.as_record())["width"] = window::width();
    (*reference.as_record())["height"] = window::height();
    members["resolution_reference"] = reference;
  }
  return json::write(root);
}

TouchLayout load_touch_layout() {
  // No file is the normal case of a player who never changed the layout, and isn't logged.
  const std::optional<std::string> text = files::read_text(touch_layout_path);
  if (!text) return {};
  std::string error;
  TouchLayout layout = read_touch_layout(*text, &error);
  // The default layout is still returned, so a damaged file costs only the arrangement.
  if (!error.empty()) debug::log("Can't parse touch preferences config !" + *text + "\n Reason : " + error);
  return layout;
}

// Its readers take the text up to a zero byte.
bool save_touch_layout(std::string_view text) {
  // Added as a character, the zero counts in the string's length; added as a literal string it
  // would vanish.
  return files::write(touch_layout_path, std::string(text) + '\0');
}
