#include "console/console_command.h"
#include "console/globals_console.h"
#include "core/debug_overlay.h"
#include "core/game_centre.h"
#include "core/globals_game.h"
#include "core/preferences.h"
#include "level/controller_object.h"
#include "runtime/dialog.h"
#include "runtime/pointer.h"
#include "runtime/sound.h"

using namespace global;

namespace {

bool set_preference(int& preference, int value) {
  preference = value;
  config_save();
  return true;
}
bool next_value(int& preference, int last) {
  return set_preference(preference, preference < last ? preference + 1 : 0);
}
bool toggle_advanced_hd(ConsoleLine&) {
  using namespace hud_style;
  return set_preference(config_hud, config_hud == hd ? hd_advanced : hd);
}
bool toggle_preference(bool& preference) {
  preference = !preference;
  config_save();
  return true;
}

void set_volumes(double sounds, double voices) {
  config_sound = sounds;
  config_voice = voices;
  sound::set_bus_gain(Bus::sound, sounds, 1);
  sound::set_bus_gain(Bus::voice, voices, 1);
}

// Only music is left. The silence isn't the player's preference: their file keeps the volumes.
bool toggle_silence(ConsoleLine&) {
  ControllerObject* level = first<ControllerObject>();
  if (!level) return false;
  if (level->stored_config_sound == -1 && level->stored_config_voice == -1) {
    level->stored_config_sound = config_sound;
    level->stored_config_voice = config_voice;
    config_let_map_change([] { set_volumes(0, 0); });
  } else {
    level->give_back_volumes();
    config_save();
  }
  return true;
}

bool toggle_developer(ConsoleLine&) {
  developer = !developer;
  return true;
}

bool toggle_verbose_errors(ConsoleLine&) {
  game_verbose_error_mode = !game_verbose_error_mode;
  return true;
}

bool turn_dialogue_pages(double every) {
  interaction_dialoguess_delay = every;
  game_centre()->set("auto_click_enabled", true);
  return true;
}

bool stop_turning_dialogue_pages(ConsoleLine&) {
  game_centre()->set("auto_click_enabled", false);
  return true;
}

bool answer(ConsoleLine& line) {
  debug::log(line.word);
  return true;
}

// With an ordinary mouse pointer, which the game hides.
bool toggle_overlay(int detail) {
  debug_overlay = debug_overlay ? 0 : detail;
  mouse::show_system_cursor(debug_overlay != 0);
  return true;
}

bool enable_quick_command(ConsoleLine& line) {
  quick_last_command_enabled = true;
  // What is to be repeated is the line before this one.
  if (line.origin.in_window) console_command_list->pop_back();
  return true;
}

const ConsoleCommands settings_commands{{
    {.words = {"shadows", "тени"}, .run = [](ConsoleLine&) { return next_value(config_shadows, 3); }},
    {.words = {"glare", "блики"}, .run = [](ConsoleLine&) { return next_value(config_bloom, 2); }},
    {.words = {"flashlight", "фонарь"}, .run = [](ConsoleLine&) { return toggle_preference(config_flashlight); }},
    {.words = {"grain", "зерно"}, .run = [](ConsoleLine&) { return next_value(config_noise, 2); }},
    {.words = {"voxels", "3d", "voxel", "воксели", "3д", "воксель"},
     .run = [](ConsoleLine&) { return toggle_preference(config_voxel); }},
    {.words = {"mob dev", "mobile developer"},
     .run = [](ConsoleLine&) { return toggle_preference(config_mobile_developer_mode); }},
    {.words = {"developer", "хозяин", "разраб", "dev"}, .run = toggle_developer},
    {.words = {"hud"}, .run = [](ConsoleLine&) { return next_value(config_hud, hud_style::hd_advanced); }},
    {.words = {"hud hd"}, .run = toggle_advanced_hd},
    {.words = {"mus", "music", "муз", "музыка"}, .run = toggle_silence},
    {.words = {"ignore errors", "ignoreerrs", "ignorecustom", "ignore custom", "без ошибок"},
     .run = [](ConsoleLine&) { return toggle_preference(config_ignoreerrs); }},
    {.words = {"verbose", "подробно"}, .run = toggle_verbose_errors},
    {.words = {"click 0", "click fast"}, .run = [](ConsoleLine&) { return turn_dialogue_pages(0); }},
    {.words = {"click 1", "click on", "click medium", "click"},
     .run = [](ConsoleLine&) { return turn_dialogue_pages(30); }},
    {.words = {"click 2", "click slow"}, .run = [](ConsoleLine&) { return turn_dialogue_pages(60); }},
    {.words = {"click 3", "click slowest"}, .run = [](ConsoleLine&) { return turn_dialogue_pages(90); }},
    {.words = {"click -1", "click off"}, .run = stop_turning_dialogue_pages},
    {.words = {"yes", "no", "maybe"}, .run = answer},
    {.words = {"debug", "дебаг"}, .run = [](ConsoleLine&) { return toggle_overlay(1); }},
    {.words = {"debug log", "дебаг лог"}, .run = [](ConsoleLine&) { return toggle_overlay(2); }},
    {.words = {"enable quick command", "quick command", "q com", "включить быструю команду", "быструю команду",
               "быстрая команда", "б ком"},
     .run = enable_quick_command},
}};

}  // namespace
