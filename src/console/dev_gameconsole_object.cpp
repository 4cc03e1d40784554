#include "console/dev_gameconsole_object.h"

#include "console/globals_console.h"
#include "console/typed_line.h"
#include "core/clipboard.h"
#include "core/console.h"
#include "core/fonts.h"
#include "core/game_centre.h"
#include "core/game_time.h"
#include "core/screens.h"
#include "entities/motion/trigger_object.h"
#include "runtime/draw.h"
#include "runtime/keyboard.h"
#include "runtime/pointer.h"
#include "runtime/sound.h"

namespace {

const ScreenShown console(Screen::console, exists<DevGameconsoleObject>, answer_of<DevGameconsoleObject>,
                          exists<DevGameconsoleObject>);

// Alarms.
constexpr int next_stage = 1, closing = 2;

constexpr double middle = 160, title_y = 52, first_row_y = 68, row_height = 8, row_width = 316;

bool alt_held() { return keyboard::held(key::alt); }

bool touched_beside_buttons() {
  if (mouse::pressed(mouse::left) && mouse::gui_x() < 230) return true;
  for (int finger = 0; finger < touch::fingers; ++finger)
    if (touch::pressed(finger) && touch::gui_x(finger) < 230) return true;
  return false;
}

// Fonts draw no blank at the end of a row, but the caret stands behind it.
double width_with_blanks(std::string_view row) {
  std::string shown(row);
  for (char& letter : shown)
    if (letter == ' ') letter = '_';
  return draw::text_width(shown);
}

}  // namespace

void DevGameconsoleObject::created() {
  text_behind_.put_aside();
  if (!keyboard::on_screen()) keyboard::show_on_screen();
  global::console_command_pos = static_cast<int>(global::console_command_list->size());
  sound::play("snd_menu_paste");
  const Surface& picture = application_surface::surface();
  stopped_world_ = Surface(picture.width(), picture.height());
  picture.copy_to(stopped_world_, 0, 0);
  switch_off_all(this);
  switch_on(*game_centre());
}

void DevGameconsoleObject::alarm(int which) {
  if (which == closing) {
    sound::play("snd_menu_error");
    close();
  } else if (which == next_stage && !world_awake_) {
    wake_world();
    world_awake_ = true;
    alarms[next_stage] = 1;
  } else if (which == next_stage) {
    execute_console_command(name, {.place = {x, y}, .typed = true, .in_window = true});
    destroy();
  }
}

void DevGameconsoleObject::close() {
  wake_world();
  destroy();
}

void DevGameconsoleObject::wake_world() {
  switch_on_all();
  // Areas forget who was in them.
  for (TriggerObject& trigger : all<TriggerObject>()) trigger.e_temp_collision = -1;
}

void DevGameconsoleObject::answer(Press press) {
  if (press == Press::up) previous_command();
  if (press == Press::down) next_command();
  // Presses come before the alarms of their frame, and take effect in the next one.
  if (press == Press::confirm) alarms[next_stage] = 2;
  if (press == Press::back) alarms[closing] = 2;
}

void DevGameconsoleObject::press_enter() { alarms[next_stage] = 1; }
void DevGameconsoleObject::press_escape() { alarms[closing] = 1; }

void DevGameconsoleObject::show_line(const Value& line) {
  TypedLine shown(line.as_text(), 0);
  shown.move_to_end();
  name = shown.text();
  cur_pos = shown.caret();
}

void DevGameconsoleObject::walk_commands(int step) {
  const List& lines = *global::console_command_list;
  if (lines.empty()) return;
  const int newest = static_cast<int>(lines.size()) - 1;
  const int next = global::console_command_pos + step;
  const int place = next >= 0 && next <= newest ? next : step < 0 ? newest : 0;
  global::console_command_pos = place;
  show_line(lines[static_cast<std::size_t>(place)]);
}

void DevGameconsoleObject::repeat_newest_line() {
  const List& lines = *global::console_command_list;
  if (lines.empty()) return;
  name = lines.back().as_text();
  keyboard::set_typed("");
  press_enter();
}

void DevGameconsoleObject::copy() { attempt_clipboard_set_text(name); }

void DevGameconsoleObject::paste() {
  std::string text = attempt_clipboard_get_text();
  std::erase_if(text, [](char letter) { return letter == '\n' || letter == '\r'; });
  TypedLine line(name, cur_pos);
  line.insert(text);
  name = line.text();
  cur_pos = line.caret();
}

void DevGameconsoleObject::input() {
  if (!keyboard::pressed(key::f3)) return;
  if (global::quick_last_command_enabled && alt_held())
    repeat_newest_line();
  else
    press_escape();
}

void DevGameconsoleObject::step() {
  if (timer > hold_actions_time + 1) {
    cur = cur == "|" ? " " : "|";
    timer = 0;
  }
  timer += frame_units();
  if (!keyboard::on_screen() && touched_beside_buttons()) keyboard::show_on_screen();
  count_held_keys();
  edit_line();

  if (keyboard::held(key::control)) {
    if (keyboard::pressed('C')) copy();
    if (keyboard::pressed('V')) paste();
  }
  const bool repeat_pressed = mouse::pressed(mouse::side1) || (keyboard::pressed(key::backquote) && alt_held());
  if (global::quick_last_command_enabled && repeat_pressed) repeat_newest_line();
}

// Touch buttons count for themselves.
void DevGameconsoleObject::count_held_keys() {
  const auto count = [](int code, double& held_time) {
    if (keyboard::released(code))
      held_time = 0;
    else if (keyboard::held(code))
      held_time += frame_units();
  };
  count(key::backspace, backspace_holded_time);
  count(key::del, delete_holded_time);
  count(key::left, left_holded_time);
  count(key::right, right_holded_time);
}

void DevGameconsoleObject::touch_line() {
  timer = 0;
  cur = "|";
}

void DevGameconsoleObject::edit_line() {
  TypedLine line(name, cur_pos);
  const bool whole_word = keyboard::held(key::control);
  if (keyboard::pressed(key::backspace) || repeats(backspace_holded_time)) {
    touch_line();
    line.erase_before(whole_word);
  } else if (keyboard::pressed(key::del) || repeats(delete_holded_time)) {
    touch_line();
    line.erase_behind(whole_word);
  }
  line.insert(only_printable(keyboard::take_typed()));
  if (keyboard::pressed(key::home))
    line.move_to_start();
  else if (keyboard::pressed(key::end))
    line.move_to_end();
  if (keyboard::pressed(key::left) || repeats(left_holded_time)) {
    touch_line();
    line.move_left(whole_word);
  }
  if (keyboard::pressed(key::right) || repeats(right_holded_time)) {
    touch_line();
    line.move_right(whole_word);
  }
  name = line.text();
  cur_pos = line.caret();
}

// The things of the room are switched off and draw nothing, so that their last picture stands for them.
void DevGameconsoleObject::draw() {
  if (world_awake_) return;
  Surface picture = application_surface::surface();
  stopped_world_.copy_to(picture, 0, 0);
}

void DevGameconsoleObject::draw_gui() {
  const draw::Keep keep;
  draw::sprite("spr_menu_console", 0, 0, 0);
  draw::set_color(color::white);
  draw::set_font(global::font_mini);
  draw::set_align(draw::Horizontal::center);
  draw::text(middle, title_y, "command:");

  const std::size_t caret = TypedLine(name, cur_pos).before_caret().size();
  std::size_t row_start = 0;
  double y = first_row_y;
  const auto width_of = [](std::string_view text) { return draw::text_width(text); };
  for (const std::string& row : wrapped(name, row_width, width_of)) {
    draw::text(middle, y, row);
    if (caret >= row_start && caret < row_start + row.size()) {
      const double left = middle - width_with_blanks(row) / 2;
      draw::text(left + width_with_blanks(row.substr(0, caret - row_start)), y, cur);
    }
    row_start += row.size();
    y += row_height;
  }
}

void DevGameconsoleObject::clean_up() {
  text_behind_.give_back();
  switch_on_all();
}
