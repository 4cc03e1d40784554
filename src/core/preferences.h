#pragma once

#include <functional>
#include <string>
#include <string_view>

#include "runtime/globals.h"
#include "text/languages.h"

namespace global_traits {
inline constexpr GlobalTraits language_of_player{.of_player = true, .choices = language::count};
}

// The player's preferences. They are read from their file at the start and at the end of every room, so one that
// was changed and not saved lasts until the next room change.

GLOBAL_OF_PLAYER(double, config_sound, 0.5)  // gains, 0 to 1
GLOBAL_OF_PLAYER(double, config_music, 0.5)
GLOBAL_OF_PLAYER(double, config_voice, 0.5)
GLOBAL_OF_PLAYER(int, config_controls, 2)  // a control_scheme
GLOBAL_OF_PLAYER(int, config_hud, 1)       // a hud_style
GLOBAL_OF_PLAYER(bool, config_hints, true)
GLOBAL_WITH_TRAITS(language_of_player, int, config_language, 0)  // every text table is indexed by it
GLOBAL_OF_PLAYER(bool, config_windowed, false)
GLOBAL_OF_PLAYER(int, config_font, 1)         // 1: the game's own, else the classic one
GLOBAL_OF_PLAYER(int, config_camera, 0)
GLOBAL_OF_PLAYER(bool, config_camera_linear_move, false)
GLOBAL_OF_PLAYER(bool, config_flashlight, true)
GLOBAL_OF_PLAYER(bool, config_score, true)
GLOBAL_OF_PLAYER(bool, config_healthbars, true)
GLOBAL_OF_PLAYER(int, config_time, 2)  // the level's time: 0 never shown, 1 always, 2 in the arcade
GLOBAL_OF_PLAYER(bool, config_inspector, true)
GLOBAL_OF_PLAYER(int, config_gamepad_type, 0)
GLOBAL_OF_PLAYER(bool, config_gamepad_cursor, true)
GLOBAL_OF_PLAYER(double, config_resolution, 4)  // preset, 0 to 24
GLOBAL_OF_PLAYER(int, config_shadows, 0)        // 0 static, 1 thrown by each light, 2 spots, 3 none
GLOBAL_OF_PLAYER(int, config_bloom, 2)          // glare: 0 off, 1 classic, 2 cinematic
GLOBAL_OF_PLAYER(int, config_noise, 1)          // film grain, 0 to 2
GLOBAL_OF_PLAYER(int, config_gamespeed, 1)      // 30 frames a second, and as many more for each step
GLOBAL_OF_PLAYER(bool, config_voxel, false)     // pickups as turning models
GLOBAL_OF_PLAYER(bool, config_gui, true)
GLOBAL_OF_PLAYER(bool, config_ignoreerrs, true)    // recoverable faults go to the debug log only
GLOBAL_OF_PLAYER(int, config_track_entities, 0)    // 0 off, 1 list and file, 2 list, 3 file
GLOBAL_OF_PLAYER(int, config_screenshot, 0)        // the number in the next screenshot's name
GLOBAL_OF_PLAYER(std::string, config_last_custommap_name, "")
GLOBAL_OF_PLAYER(std::string, config_last_custommap_folder, "")
GLOBAL_OF_PLAYER(std::string, config_last_entry_custommap_name, "")
GLOBAL_OF_PLAYER(int, config_menu_style, 1)
GLOBAL_OF_PLAYER(bool, config_newcore_test, false)  // run the new core's test rooms
GLOBAL_OF_PLAYER(bool, config_mobile_developer_mode, false)
GLOBAL_OF_PLAYER(bool, config_mobile_advanced_buttons, false)
GLOBAL_OF_PLAYER(bool, config_mobile_joystic_locked, false)

namespace control_scheme {
enum : int { classic, rpg, shooter };
}
namespace hud_style {  // the advanced ones give the health a bar of its own
enum : int { disabled, classic, classic_advanced, simplified, accurate, abstract, hd, hd_advanced };
}

inline constexpr const char* preferences_file = "config/nocthera_preferences.nconf";
void config_begin();  // the program does
void config_load();
void config_save();

// What a map changes lasts until its room ends. The file keeps the player's own, unless the player changes it there.
void config_let_map_change(const std::function<void()>& change);

// Nothing else: a map's own settings don't become the player's.
void config_save_last_custommap();
void config_save_core();  // also for a map that leads into the other one

// A web page that section "Links" of the file names; "" for none. The game itself names no pages.
std::string config_link(std::string_view key);

// Whether the player has yet to choose a language.
bool is_first_run();
void end_first_run();

// What the very first start sets: neither glare nor shadows, an even camera.
void game_first_run();
