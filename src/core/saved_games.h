#pragma once

#include <string>
#include <string_view>

class Instance;

// Saved games, as everybody knows them; save/ writes and reads them.

// Where they lie.
inline constexpr const char* autosave_file = "save/nocthera_auto.nsave";
inline constexpr const char* personal_hell_file = "personal.hell";  // the way back from there
inline constexpr int save_slots = 9;  // of the save menu; the console has one more
inline std::string slot_file(int slot) { return "save/nocthera_progress" + std::to_string(slot + 1) + ".nsave"; }

inline constexpr int autosave_slot = -1, console_slot = save_slots;

// Asks the level to save the game, and freezes the world until that is done. False where no level could do it, and
// while a save into another slot is under way. Whoever dies in that very moment isn't saved, unless a map wants it so.
bool request_save(int slot, bool also_of_the_dying = false);
void open_save_menu();  // where there is a level

// Saves the game as it is. False when the file can't be written; an older one is then whole.
[[nodiscard]] bool game_nsave(const std::string& path);

// Loads a saved game and enters its room, where game_nload_room() does the rest. False when there is no such file or it
// is no save: then nothing has changed. It is false, too, for a custom map that is gone, which leads to the main menu.
bool game_nload(std::string_view path);

// Something has put the thing into the running room to stay, and wouldn't do so again after a load. What prefabs, spawners
// and the console bring needs nobody to say it.
void keep_in_saves(Instance& thing);
