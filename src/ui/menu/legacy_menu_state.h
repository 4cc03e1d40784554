#pragma once

#include <cmath>
#include <cstddef>
#include <functional>
#include <string>
#include <string_view>
#include <vector>

#include "core/preferences.h"
#include "core/state_machine.h"
#include "runtime/sound.h"
#include "text/menu.h"
#include "text/messages.h"

class MenuHostObject;

// A text in the language that the player has chosen by the time it is drawn.
class Label {
 public:
  Label(text::menu::Id id) : Label(text::menu_text, id) {}
  Label(text::pause::Id id) : Label(text::pause_text, id) {}
  Label(text::workshop::Id id) : Label(text::workshop_text, id) {}
  Label(text::notice::Id id) : Label(text::extra_misc, id) {}

  std::string_view text() const { return read_(table_, id_); }
  operator std::string() const { return std::string(text()); }

 private:
  template <std::size_t COUNT>
  Label(const text::TextTable<COUNT>& table, int id) : table_(&table), id_(id), read_(&read<COUNT>) {}

  template <std::size_t COUNT>
  static std::string_view read(const void* table, int id) {
    return (*static_cast<const text::TextTable<COUNT>*>(table))[global::config_language][id];
  }
  const void* table_;
  int id_;
  std::string_view (*read_)(const void* table, int id);
};

// The pages of all menus.
enum class MenuPage {
  welcome, main, difficulty, load, options, options_gameplay, options_graphics, options_sound,
  options_touch_preferences, arcade, statistics, custom_map_list,
  custom_character, custom_character_list, custom_character_edit, custom_character_edit_body,
  custom_character_edit_eyes, custom_character_edit_hooves, custom_character_edit_horn,
  custom_character_edit_wings, custom_character_edit_mane, custom_character_edit_tail,
  custom_character_color_palette, custom_character_color_rgb,
  pause,
  workshop_main, workshop_list, workshop_create, workshop_update, workshop_upload,
};

// A row of a page. What it leaves out it doesn't do.
struct MenuRow {
  int id;       // its place among the rows, and the line on which it stands; a number left out leaves an empty line
  Label label;
  std::function<void()> execute = {};              // Enter; rows with a setting go on to its next value instead
  std::function<void(int direction)> change = {};  // left and right
  std::function<std::string()> value = {};         // of the setting, drawn beside the label
  double value_x = 96;                             // from the label's left edge, or further where the label is long
  std::function<bool()> refused = {};              // grey, and can't be chosen
};

// A page of a menu: its rows, the highlight, text entry, and how it answers the player. Keys, gamepads and touch
// buttons all call the same operations.
//
// Most pages are a table of rows given to set_options(). Those that show more override what they need, and call the
// Super's version first.
class LegacyMenuState : public StateOf<MenuHostObject> {
 public:
  using StateOf::StateOf;

  virtual void switch_menu_option(int direction);   // up is -1, down 1
  virtual void switch_menu_setting(int direction);  // left is -1, right 1
  virtual void execute_menu_option();
  virtual void handle_back_action();

  // What only some pages do.
  virtual void delete_item() {}
  virtual void handle_search_action() {}
  virtual void copy_color() {}
  virtual void paste_color() {}
  virtual void type_color() {}
  virtual void increase_color(int /*step*/) {}

  void update_state(double step) override { update_writing(step); }
  void draw_state(double x, double y) override;

  // Text entry. A page sets the text that it begins with (keyboard::set_typed) as it is enabled, and takes write_text
  // as it ends; back ends it, too.
  void enable_write_mode();
  void disable_write_mode();
  virtual void on_write_mode_enabled() {}
  virtual void on_write_mode_disabled() {}
  bool write_mode = false;
  std::string write_text;
  std::string write_text_display;  // shortened to fit
  std::string write_underline = "_";  // the blinking cursor
  int write_max_length = 32;       // characters
  double write_max_width = 24;     // pixels

  static constexpr int no_option = -1;
  int option_index = 0;  // the highlighted row's id; rows that go leave it behind
  double gap = 16;       // between lines

 protected:
  void set_options(std::vector<MenuRow> rows);
  const MenuRow* highlighted() const;  // null when that row has gone

  // What rows are made of. A setting steps through its values and around both ends.
  template <class Setting>
  std::function<void(int direction)> steps(Setting& setting, int values, std::function<void()> then = {});
  MenuRow back_row(int id);

  // Opens another page, which leads back to this one. One that the host lacks is refused.
  void open(MenuPage page);

  // A page has one voice: a later sound cuts the earlier one off.
  void sound_play(Sound sound);

  void update_writing(double step);

 private:
  std::vector<MenuRow> rows_;  // by id
  PlayingSound audio_instance_;
  double write_timer_ = 0;
};

template <class Setting>
std::function<void(int direction)> LegacyMenuState::steps(Setting& setting, int values, std::function<void()> then) {
  return [this, &setting, values, then = std::move(then)](int direction) {
    const double next = std::trunc(static_cast<double>(setting)) + direction;  // a file may hold any number
    setting = static_cast<Setting>(next >= values ? 0 : next < 0 ? values - 1 : next);
    if (then) then();
    sound_play("snd_menu_switch");
  };
}

// The menu's text for the value 0, 1 and so on. The last one stands for all values beyond, which a file may hold.
template <class Setting>
std::function<std::string()> text_of(const Setting& setting, std::vector<text::menu::Id> texts) {
  return [&setting, texts = std::move(texts)]() -> std::string {
    const std::size_t value = static_cast<std::size_t>(setting);
    return Label(value < texts.size() ? texts[value] : texts.back());
  };
}
