#pragma once

#include <span>

#include "player/character_look.h"

// Everything that tells one character from another but the name: reading, writing and copying all go by this table.
struct CharacterField {
  int CharacterLook::*member;
  int* custom;      // of the player's own character
  int* preset;      // of the story's character that the player looks like
  const char* key;  // in character files
  int standard;     // of the character that "Reset character" gives
};
std::span<const CharacterField> character_fields();
