#pragma once

#include <string>

// Where the game is saved. The way back from the personal hell lies in "personal.hell".
inline constexpr const char* autosave_file = "save/nocthera_auto.nsave";
inline constexpr int save_slots = 9;  // of the save menu; the console has one more

inline std::string slot_file(int slot) { return "save/nocthera_progress" + std::to_string(slot + 1) + ".nsave"; }
