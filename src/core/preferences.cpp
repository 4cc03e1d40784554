#include "core/preferences.h"

#include <cmath>
#include <map>
#include <optional>
#include <variant>
#include <vector>

#include "core/message_box.h"
#include "runtime/ini.h"

namespace {

// A preference and its place in the file. What its variable holds as the program starts is its default.
class Preference {
 public:
  enum class Form { number, text };

  template <class T>
  Preference(const char* section, const char* key, T* variable,
             Form form = std::is_same_v<T, std::string> ? Form::text : Form::number)
      : section_(section), key_(key), variable_(variable), form_(form), otherwise_(*variable) {}

  void load(const IniFile& file) const {
    const Value value = form_ == Form::text ? Value(file.text(section_, key_, otherwise_.text()))
                                            : Value(file.number(section_, key_, otherwise_.number()));
    std::visit([&](auto* variable) { assign(*variable, value); }, variable_);
  }

  void save(IniFile& file, const Value& value) const {
    if (form_ == Form::text)
      file.set(section_, key_, value.text());
    else
      file.set(section_, key_, value.number());
  }

  Value value() const {
    return std::visit([](auto* variable) { return Value(*variable); }, variable_);
  }

  template <class T>
  bool keeps(T* variable) const {
    return variable_ == decltype(variable_)(variable);
  }
  bool stands_in(const IniFile& file) const { return file.has(section_, key_); }

 private:
  static void assign(double& variable, const Value& value) { variable = value.number(); }
  static void assign(int& variable, const Value& value) { variable = value.whole(); }
  static void assign(bool& variable, const Value& value) { variable = value.truth(); }
  static void assign(std::string& variable, const Value& value) { variable = value.text(); }

  const char* section_;
  const char* key_;
  std::variant<double*, int*, bool*, std::string*> variable_;
  Form form_;
  Value otherwise_;
};

// The misspelt keys stand in the files of players.
using namespace global;
constexpr auto as_text = Preference::Form::text;
const Preference preferences[] = {
    {"Audio Settings", "Sound Volume", &config_sound},
    {"Audio Settings", "Music Volume", &config_music},
    {"Audio Settings", "Voice Volume", &config_voice},
    {"Game Settings", "Control", &config_controls},
    {"Game Settings", "HUD", &config_hud},
    {"Game Settings", "Hints", &config_hints},
    {"Game Settings", "Language", &config_language},
    {"Game Settings", "Windowed", &config_windowed},
    {"Game Settings", "Font", &config_font},
    {"Game Settings", "Camera", &config_camera},
    {"Game Settings", "Camera Linear Move", &config_camera_linear_move},
    {"Game Settings", "Flashlight", &config_flashlight},
    {"Game Settings", "Score", &config_score},
    {"Game Settings", "Monster Healthbar", &config_healthbars},
    {"Game Settings", "Time", &config_time},
    {"Game Settings", "Inspector", &config_inspector},
    {"Game Settings", "Gamepad Type", &config_gamepad_type},
    {"Game Settings", "Cursor Movement By Gamepad", &config_gamepad_cursor},
    {"Graphics Settings", "Resolutuion", &config_resolution},
    {"Graphics Settings", "Shadows", &config_shadows},
    {"Graphics Settings", "Glare", &config_bloom},
    {"Graphics Settings", "Grain Effect", &config_noise},
    {"Graphics Settings", "FPS Lock", &config_gamespeed},
    {"Graphics Settings", "3D Items", &config_voxel},
    {"Special Settings", "Show GUI", &config_gui},
    {"Special Settings", "Ignore Errors", &config_ignoreerrs},
    {"Special Settings", "Track Entities", &config_track_entities},
    {"Misc", "Screenshots Made", &config_screenshot},
    {"Misc", "Last Custommap Name", &config_last_custommap_name},
    {"Misc", "Last Custommap Folder", &config_last_custommap_folder},
    {"Misc", "Last Entry Custommap Name", &config_last_entry_custommap_name},
    {"Misc", "Menu Style", &config_menu_style, as_text},
    {"Misc", "New Core Test", &config_newcore_test, as_text},
    {"Mobile", "Developer Mode", &config_mobile_developer_mode},
    {"Mobile", "Advanced Buttons", &config_mobile_advanced_buttons},
    {"Mobile", "Joystick Locked", &config_mobile_joystic_locked},
};

// Each preference as the file was last read or written, and what it has become without the player: a map may set it.
struct Remembered {
  Value own, given;
};
std::map<const Preference*, Remembered> remembered;

// While a map changes them, nothing is saved.
struct MapAtWork {
  static inline int count = 0;
  MapAtWork() { ++count; }
  ~MapAtWork() { --count; }
};

// What the player has changed in the file since, by hand or in a second game, stays.
void save_if_chosen(const Preference& preference, IniFile& file) {
  const Value value = preference.value();
  Remembered& before = remembered[&preference];
  if (value != before.given)
    before = {value, value};
  else if (preference.stands_in(file))
    return;
  preference.save(file, before.own);
}

// What the file should hold, while it can't be written. It counts until the program ends.
std::optional<IniFile> unwritten;

IniFile kept() { return unwritten ? *unwritten : IniFile::load(preferences_file); }

void write(const IniFile& file) {
  if (file.save(preferences_file)) return unwritten.reset();
  if (!unwritten)
    show_message_smart(std::string("ERROR! The preferences can't be written to \"") + preferences_file + "\" .");
  unwritten = file;
}

template <class... Variables>
void save_only(Variables*... variables) {
  IniFile file = kept();
  for (const Preference& preference : preferences)
    if ((preference.keeps(variables) || ...)) save_if_chosen(preference, file);
  write(file);
}

}  // namespace

void config_begin() {
  unwritten.reset();
  config_load();
}

void config_load() {
  const IniFile file = kept();
  for (const Preference& preference : preferences) {
    preference.load(file);
    remembered[&preference] = {preference.value(), preference.value()};
  }

  const double chosen = file.number("Game Settings", "Language", 0);
  const bool known = chosen == std::trunc(chosen) && chosen >= 0 && chosen < int{language::count};
  if (!known) config_language = 0;
}

void config_save() {
  if (MapAtWork::count > 0) return;
  IniFile file = kept();
  for (const Preference& preference : preferences) save_if_chosen(preference, file);
  write(file);
}

void config_let_map_change(const std::function<void()>& change) {
  std::vector<Value> before;
  for (const Preference& preference : preferences) before.push_back(preference.value());
  {
    const MapAtWork map;
    change();
  }
  auto former = before.begin();
  for (const Preference& preference : preferences)
    if (const Value value = preference.value(); value != *former++) remembered[&preference].given = value;
}

std::string config_link(std::string_view key) { return kept().text("Links", key, ""); }

void config_save_last_custommap() {
  save_only(&config_last_custommap_name, &config_last_custommap_folder, &config_last_entry_custommap_name);
}

void config_save_core() { save_only(&config_newcore_test); }

bool is_first_run() { return kept().number("Misc", "First Game Run", 1) == 1; }

void end_first_run() {
  IniFile file = kept();
  file.set("Misc", "First Game Run", 0);
  write(file);
}

// Who always starts past the language screen stays at the first run, and keeps what they have chosen since.
void game_first_run() {
  if (kept().has("Graphics Settings", "Glare")) return;
  config_bloom = 0;
  config_shadows = 3;
  config_camera_linear_move = true;
  config_save();
}
