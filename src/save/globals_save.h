#pragma once

#include <string>

#include "runtime/globals.h"

class SigilObject;

// Whoever wants the game saved sets game_freeze, the slot and the block, and plays "snd_menu_savegame_begin"
// (request_save() in core/saved_games.h). The level does the rest.
GLOBAL(bool, game_save_block, false)
GLOBAL(int, game_save_slot, -1)  // 0 to 8 of the save menu, 9 of the console, -1 an autosave
GLOBAL(bool, game_autosave_block, false)  // the next level starts without an autosave
GLOBAL_OF_GAME_NOT_SAVED(std::string, game_last_save_file, "")  // the last that was written or loaded

GLOBAL(bool, gui_save, false)  // the save menu is open
GLOBAL(int, gui_save_slot, 0)  // its highlighted row
GLOBAL(Ref<SigilObject>, current_sigil, {})  // the one that the player stands on

GLOBAL(std::string, game_loading_file, "")  // it waits to be applied to its room
namespace global {
// What it holds: the game, and the room with all that is in it.
inline RecordRef stat_data, level_data;
}  // namespace global
