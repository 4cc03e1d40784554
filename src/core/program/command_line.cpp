#include "core/program/command_line.h"

#include <algorithm>
#include <filesystem>
#include <string>
#include <string_view>

#include "core/debug_overlay.h"
#include "core/globals_game.h"
#include "core/level_music.h"
#include "core/message_box.h"
#include "core/preferences.h"
#include "custommap/custommap.h"
#include "custommap/globals_custommap.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "runtime/dialog.h"
#include "runtime/files.h"
#include "runtime/pointer.h"
#include "runtime/program.h"
#include "runtime/service.h"
#include "runtime/sound.h"
#include "runtime/window.h"

namespace {

void show_overlay(int detail) {
  global::debug_overlay = detail;
  mouse::show_system_cursor(true);
}

void start_in(bool a_window) {
  config_load();
  global::config_windowed = a_window;
  window::set_full_screen(!a_window);
  config_save();
}

struct Option {
  std::string_view parameter;
  std::string_view logged;
  void (*act)() = nullptr;
  bool takes_next = false;
};

constexpr std::string_view full_screen = "Game forced to start in a fullscreen mode .";
constexpr std::string_view in_a_window = "Game forced to start in a window mode .";

const Option options[] = {
    {"-developer", "Game started with developer = true .", [] { global::developer = true; }},
    {"-verbose", "Game started in temporary verbose error mode .", [] { global::game_verbose_error_mode = true; }},
    {"-withdebug", "Game started with debug overlay enabled .", [] { show_overlay(1); }},
    {"-withdebuglog", "Game started with debug and log overlay enabled .", [] { show_overlay(2); }},
    {"-fullscreen", full_screen, [] { start_in(false); }},
    {"-inafullscreen", full_screen, [] { start_in(false); }},
    {"-window", in_a_window, [] { start_in(true); }},
    {"-inawindow", in_a_window, [] { start_in(true); }},
    {"-game", "Game started with a data file of its own .", nullptr, true},
    {"-output", "Game started with logged output .", nullptr, true},
    {"-debugoutput", "Game started with logged debug output .", nullptr, true},
    {"-noaudio", "Game forced to start without audio ."},
    {"-software", "Game forced to use software vertex processing instead of hardware ."},
    {"-intel", "Game forced to use \"fix for bad Intel drivers\" ."},
    {"-wallpaper", "Game forced to run as a fucking windows wallpaper ."},
};

// Launchers pass them on.
constexpr std::string_view undocumented[] = {
    "-trace", "-vmtrace", "-debug", "-oldexec", "-ext", "-noerrors", "-fullminidump", "-outputdebugstring",
    "-minidump", "-exit", "-minidumpdir", "-record", "-steam", "-dir", "-yydebugpath", "-audiodebug",
    "-networkdebug", "-playback", "-sleepmargin", "-multivb", "-headless", "-profiledump", "-manualvsync",
    "-nodirectinput", "-novb", "-compresstextures", "-monitor", "-runTest", "-nosteamrestart",
};

// The end of the game opens the arcade, and with it the maps of other people.
bool may_play_custom_maps() {
  if (service::achievement("ACHIEVEMENT_THEEND")) return true;
  report_fault("No steam connection or absense of achievement ...");
  debug::log("The end of the story opens players' maps, and so does \"give achievements\" in the console.");
  return false;
}

// Maps of the player's own folder are known by their place in it, so that saves and lists agree on their names.
std::string path_of_map(std::string path) {
  if (path.starts_with('"')) path.erase(0, 1);
  if (path.ends_with('"')) path.pop_back();
  std::ranges::replace(path, '\\', '/');
  // Who names a map from a shell means the folder where the shell is.
  std::error_code missing;
  if (const auto beside_shell = std::filesystem::canonical(path, missing); !missing) path = beside_shell.generic_string();
  if (!files::exists(path) && files::exists("./maps/" + path)) return "./maps/" + path;
  if (path.starts_with('/')) files::open_map_folder(folder_of_map(path));

  constexpr std::string_view own_folder = "/Nocthera/maps";
  const std::size_t found = path.find(own_folder);
  if (found == std::string::npos) return path;
  const std::string within = "./maps" + path.substr(found + own_folder.size());
  return !files::exists(within) && files::exists(path) ? path : within;
}

class StartParameters {
 public:
  explicit StartParameters(const std::vector<std::string>& parameters) : parameters_(parameters) {}

  // The last one that names a room wins.
  Room carry_out() {
    for (at_ = 0; at_ < parameters_.size(); ++at_) carry_out(parameters_[at_]);
    return room_;
  }

 private:
  void carry_out(const std::string& parameter) {
    if (parameter == "-map") {
      if (!map_started_ && at_ + 1 < parameters_.size()) start_map(parameters_[++at_]);
    } else if (parameter.ends_with(".tmj")) {
      if (!map_started_) start_map(parameter);
    } else if (parameter == "-workshop") {
      if (may_play_custom_maps()) go_to("rm_menu_workshop", "Game started directly into workshop menu .");
    } else if (parameter == "-nologo") {
      go_to("rm_menu_main", "Game started directly into main menu .");
    } else if (const auto option = std::ranges::find(options, parameter, &Option::parameter);
               option != std::end(options)) {
      if (option->act) option->act();
      if (option->takes_next) ++at_;
      debug::log(option->logged);
    } else if (std::ranges::find(undocumented, parameter) != std::end(undocumented)) {
      debug::log("Game started with undocumented command line parameter \"" + parameter + "\" !");
    } else if (!parameter.empty()) {
      debug::log("Game started with unknown command line parameter \"" + parameter + "\" !");
    } else if (at_ + 1 < parameters_.size()) {
      debug::log("Detected empty comand line parameter !");
    }
  }

  void go_to(Room room, std::string_view logged) {
    room_ = room;
    debug::log(logged);
  }

  void start_map(const std::string& path) {
    using namespace global;
    if (!may_play_custom_maps()) return;
    map_started_ = true;
    gamemode_arcade = gamemode_custommap = true;
    sequence_enabled = false;
    game_events_log->emplace_back("custommap_started_from_cmd");
    choose_custommap(path_of_map(path));
    debug::log("//---------- Fetching custommap info from cmd ----------//");
    debug::log("Map path: " + custommap_name);
    debug::log("Map folder: " + custommap_folder);
    game_music_stop();
    if (game_freeze) sound::stop_all();
    if (custommap_load()) {
      enter_custommap_as_new_game();
      room_ = "rm_custommap";
    } else {
      report_fault("Game attempted to load custommap with path \n\"" + custommap_name +
                   "\" .\nBut it was been unsuccessful.\nMake sure that your map is stored in the folder \n"
                   "\"%LocalAppata%\\Nocthera\\maps\\\"\nand that it can be started normally from the in-game menu.");
      debug::log("That folder is \"" + files::resolve("maps", files::Purpose::write) + "\" here.");
    }
  }

  const std::vector<std::string>& parameters_;
  std::size_t at_ = 0;
  Room room_;
  bool map_started_ = false;  // only one is, whether it loads or not
};

}  // namespace

Room game_parse_and_execute_start_parameters() {
  const std::string separator(92, '=');
  const std::vector<std::string>& parameters = program::arguments();
  debug::log(separator);
  if (!parameters.empty() && !(parameters.size() == 1 && parameters[0].empty())) {
    debug::log("Got " + std::to_string(parameters.size()) + " command line parameters");
    for (const std::string& parameter : parameters) {
      global::cached_argv->emplace_back(parameter);
      debug::log(std::to_string(global::cached_argv->size()) + "| " + parameter);
    }
  }
  debug::log(separator);
  return StartParameters(parameters).carry_out();
}
