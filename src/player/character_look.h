#pragma once

#include <string>

#include "runtime/color.h"
#include "runtime/draw.h"

// What a character is put together from: grey sheets of parts, each tinted. All sheets share one layout of cells of 32
// by 32, a row for each side, and so do pictures that replace them.
struct CharacterLook {
  int gender = 0;  // 0 male, 1 female
  int hooves = 0, horn = 0;             // has them
  int wings = 0, mane = 0, tail = 0;    // styles; 0 none
  Color body_color = 0, hooves_color = 0, horn_color = 0, wings_color = 0, eyes_color = 0, mane_color = 0,
        tail_color = 0;
  Color body_outline_color = 0, hooves_outline_color = 0, horn_outline_color = 0, wings_outline_color = 0,
        eyes_outline_color = 0, mane_outline_color = 0, tail_outline_color = 0;
};

// What the game leaves on a character.
struct CharacterMarks {
  bool maniac = false;
  bool personal_hell = false;  // in place of wounds and gore
  int wounds = 0;              // 0 to 3
};

// A rectangle of the sheet at (x, y). Seen from behind, the tail lies over the wings. The marks are null for portraits
// of a character that hasn't lived yet.
struct SheetPlace {
  bool back_view = false;
  draw::Part part;
  double x = 0, y = 0, xscale = 1, yscale = 1;
};
void draw_character(const CharacterLook& look, const CharacterMarks* marks, const SheetPlace& place);

CharacterLook custom_character_look();
CharacterLook preset_character_look();

// Notes the preset of that name ("!Zoz") as the one that is played; false when there is none.
bool choose_preset_character(const std::string& name);
