#pragma once

#include <string>
#include <string_view>

#include "player/character_look.h"

// A character that players build: who they are in the arcade and in custom maps. A new record is the one in force.
//
// The one in force stands in the globals `customplayer_…`. Maps, their entities and the console may change those for
// the time being; the player's own comes back with the main menu.
struct LegacyCustomCharacter {
  std::string name;
  CharacterLook look;

  LegacyCustomCharacter() { reset(); }
  void import(std::string_view path);  // of a file; one that isn't there changes nothing
  void override() const;               // makes it the one in force
  void set_default();
  void reset();                        // takes the one in force
};

// The player's own character.
void config_player_load(std::string_view path);
void config_player_reset();                        // the standard one is in force
[[nodiscard]] bool config_player_save();           // the one in force is the player's own from now on
void config_player_give_back();                    // the player's own is in force again

// Characters that were saved under their names.
std::string saved_character_path(const std::string& name);
[[nodiscard]] bool config_player_save_custom();
