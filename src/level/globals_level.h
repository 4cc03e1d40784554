#pragma once

#include <string>

#include "core/progress.h"
#include "runtime/surface.h"

// The settings of a level; its map gives them as properties.
GLOBAL_OF_GAME(bool, unload_entities, false)  // map entities far away sleep, too
GLOBAL_OF_GAME(Room, level_next, Room())
GLOBAL_OF_GAME(int, level_lightmap, 0)  // colour of the dark
GLOBAL_OF_GAME(double, level_lightmap_alpha, 1)
GLOBAL_OF_GAME(bool, level_lantern, false)  // lantern monsters roam it
GLOBAL_OF_GAME(bool, level_music, true)
GLOBAL_OF_GAME(bool, level_lantern_allowed, true)  // the arcade may send the lanterns here

GLOBAL_SAVED(bool, sequence_enabled, false)  // a scripted scene runs
GLOBAL(double, collect_alpha, 0)  // of the flash when something was picked up
GLOBAL_OF_GAME(bool, gui_hud, true)
GLOBAL_OF_GAME_NOT_SAVED(bool, gui_cursor, true)
GLOBAL(bool, gui_cursor_point, false)  // a small cursor without the rest of the interface
GLOBAL_OF_GAME(bool, no_default_keys_drawing, false)
GLOBAL(bool, arcade_finish, false)

// Powers that last a while.
GLOBAL_OF_PROGRESS(bool, sorcery_progress, false)
GLOBAL_OF_PROGRESS(bool, rune_quad, false)
GLOBAL_OF_PROGRESS(bool, rune_protection, false)
GLOBAL_OF_PROGRESS(bool, rune_vision, false)
GLOBAL_OF_PROGRESS(bool, rune_nuke, false)

// Death, and the way through the personal hell and back.
GLOBAL(int, death_type, 0)  // 0 alive, 1 sanity, 2 toxins, 3 health
GLOBAL_OF_GAME_NOT_SAVED(int, death_cinematic, 0)
GLOBAL_OF_GAME_NOT_SAVED(bool, death_cinematic_lock, false)
GLOBAL(bool, lantern_death, false)
GLOBAL(bool, personal_begin, false)   // the way there is being prepared
GLOBAL_OF_PROGRESS(int, personal_times, 0)        // visits in this game
GLOBAL(bool, personal_return, false)  // the player is back and recovers
GLOBAL(double, personal_points, 0)    // sanity yet to be recovered
GLOBAL(bool, personal_god, false)     // invulnerable for a moment
GLOBAL(std::string, personal_player_sprite, "")
GLOBAL_OF_GAME(double, level_personal_hell_width, 1520)
GLOBAL_OF_GAME(double, level_personal_hell_height, 2080)

GLOBAL(bool, auto_reset_loot_tables, false)  // a script changed them for this level only

namespace global {
inline Surface surface_thunder;  // lightning, as large as the room

struct LevelGrid {
  int columns = 0, rows = 0;
};
inline LevelGrid level_grid;  // cells of 16 pixels that developers can show
}  // namespace global
