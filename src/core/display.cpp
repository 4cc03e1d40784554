#include "core/display.h"

#include <algorithm>
#include <cmath>

#include "core/preferences.h"
#include "core/screens.h"
#include "core/which_core.h"
#include "runtime/clock.h"
#include "runtime/dialog.h"
#include "runtime/sprites.h"
#include "runtime/surface.h"
#include "runtime/window.h"

namespace {

// The picture is a whole multiple of this.
constexpr double smallest_width = 320, smallest_height = 240;

// What may be seen at any moment. The player comes first: whoever loads a game at once sees her sooner than anything.
// Films and death screens are asked for as they draw near.
constexpr const char* texture_groups[] = {
    "tg_player", "Default", "tg_cyclers_common", "tg_decals", "tg_doors", "tg_effect_smoke", "tg_flags",
    "tg_font_nocthera", "tg_font_disabled", "tg_gui_backgrounds", "tg_gui_dialogue", "tg_gui_hud", "tg_gui_hud_hd",
    "tg_gui_map", "tg_gui_portraits", "tg_gui_savepreview", "tg_items",
    "tg_loc_personalhell_mass", "tg_monster_common", "tg_monster_exhausted", "tg_monster_flyingwraith",
    "tg_monster_horror", "tg_monster_howling", "tg_monster_impendent", "tg_monster_lantern", "tg_monster_lost",
    "tg_monster_nightmare", "tg_monster_nightmarish", "tg_monster_phantom", "tg_monster_roaring",
    "tg_monster_wandering", "tg_NPC_Abel", "tg_NPC_Zoz", "tg_NPC_Claudia", "tg_NPC_Dismas", "tg_NPC_Gestas",
    "tg_NPC_Hell", "tg_souls", "tg_tiles", "tg_tiles_old", "tg_voxels", "tg_windows",
    "tg_touch"};

// Beside the full screen lies another one, where the next blow would be a click into some other program.
const window::HoldsMouse level_holds_mouse([] { return screen_in_front() == Screen::level; });

}  // namespace

void resize_window_to_fit(double width, double height, double step_x, double step_y) {
  while (width > step_x && (width > window::display_width() || height > window::display_height())) {
    width -= step_x;
    height -= step_y;
  }
  window::resize(width, height);
}

void game_set_framerate() {
  global::config_gamespeed = std::max(0, global::config_gamespeed);
  clock_time::set_frames_per_second(30 * (1.0 + global::config_gamespeed));
}

void game_set_resolution(bool resize_window) {
  if (in_new_core()) return;
  const double preset = global::config_resolution;
  const bool known = preset >= 1 && preset <= 24 && preset == std::trunc(preset);
  const double width = smallest_width * (known ? preset + 1 : 1);
  const double height = smallest_height * (known ? preset + 1 : 1);
  application_surface::resize(width, height);
  window::set_gui_size(320, 240);
  if (!resize_window) return;
  resize_window_to_fit(width, height, smallest_width, smallest_height);
  global::window_centrify = true;
}

void game_textures_prefetch() {
  for (const char* group : texture_groups) sprites::prefetch_group(group);
  debug::log("Textures prefetched.");
}

void game_textures_flush() {
  for (const char* group : texture_groups) sprites::flush_group(group);
  debug::log("Textures flushed.");
}
