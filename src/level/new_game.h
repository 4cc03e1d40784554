#pragma once

#include <string>

#include "runtime/value.h"

// Forgets the last game: whatever belongs to one game is as a fresh one has it, and what maps have set is as it was
// before. What is chosen before a game begins stays: the mode, the difficulty, the loaded map.
void new_game_start();

// What a map sets lasts until the next game begins, through a whole chain of maps.
void set_global_for_this_game(const std::string& name, const Value& value);
void keep_for_next_game(const std::string& name);  // as it is now, before something of a map writes into it
bool is_set_by_map(const std::string& name);  // and still in force

// The variables that maps have made up, and the settings of play as they have set them. Saves hold both.
Value set_by_maps();
void set_again(const Record& variables);  // and nothing else is made up

// A saved game begins with nothing that maps have set, be it its own map since then.
void forget_maps();

// The preferences that a map has set end with its room.
void give_back_preferences();

// Neither they nor the character that a map has set follow the player into the main menu.
void give_back_what_is_the_players();
