#pragma once

#include <string>

#include "runtime/globals.h"

// The player's own character, as the character editor made it.
GLOBAL_OF_PLAYER(std::string, customplayer_name, "Cain")
GLOBAL_OF_PLAYER(int, customplayer_gender, 0)  // 0 male, 1 female
GLOBAL_OF_PLAYER(int, customplayer_hooves, 0)
GLOBAL_OF_PLAYER(int, customplayer_horn, 1)
GLOBAL_OF_PLAYER(int, customplayer_wings, 0)  // styles; 0 none
GLOBAL_OF_PLAYER(int, customplayer_mane, 21)
GLOBAL_OF_PLAYER(int, customplayer_tail, 13)
GLOBAL_OF_PLAYER(int, customplayer_body_color, 0xbeb9bb)
GLOBAL_OF_PLAYER(int, customplayer_hooves_color, 0xbeb9bb)
GLOBAL_OF_PLAYER(int, customplayer_horn_color, 0xbeb9bb)
GLOBAL_OF_PLAYER(int, customplayer_wings_color, 0xbeb9bb)
GLOBAL_OF_PLAYER(int, customplayer_eyes_color, 0x00f2ff)
GLOBAL_OF_PLAYER(int, customplayer_mane_color, 0x473d68)
GLOBAL_OF_PLAYER(int, customplayer_tail_color, 0x473d68)
GLOBAL_OF_PLAYER(int, customplayer_body_outline_color, 0x8c8183)
GLOBAL_OF_PLAYER(int, customplayer_hooves_outline_color, 0x8c8183)
GLOBAL_OF_PLAYER(int, customplayer_horn_outline_color, 0x8c8183)
GLOBAL_OF_PLAYER(int, customplayer_wings_outline_color, 0x8c8183)
GLOBAL_OF_PLAYER(int, customplayer_eyes_outline_color, 0xffffff)
GLOBAL_OF_PLAYER(int, customplayer_mane_outline_color, 0x000000)
GLOBAL_OF_PLAYER(int, customplayer_tail_outline_color, 0x000000)

// The character of the story that the player looks like; "" until there was one.
GLOBAL(std::string, presetplayer_name, "")
GLOBAL(int, presetplayer_gender, 0)
GLOBAL(int, presetplayer_hooves, 0)
GLOBAL(int, presetplayer_horn, 0)
GLOBAL(int, presetplayer_wings, 0)
GLOBAL(int, presetplayer_hair, 0)
GLOBAL(int, presetplayer_tail, 0)
GLOBAL(int, presetplayer_body_color, 0)
GLOBAL(int, presetplayer_hooves_color, 0)
GLOBAL(int, presetplayer_horn_color, 0)
GLOBAL(int, presetplayer_wings_color, 0)
GLOBAL(int, presetplayer_eyes_color, 0)
GLOBAL(int, presetplayer_mane_color, 0)
GLOBAL(int, presetplayer_tail_color, 0)
GLOBAL(int, presetplayer_body_outline_color, 0)
GLOBAL(int, presetplayer_hooves_outline_color, 0)
GLOBAL(int, presetplayer_horn_outline_color, 0)
GLOBAL(int, presetplayer_wings_outline_color, 0)
GLOBAL(int, presetplayer_eyes_outline_color, 0)
GLOBAL(int, presetplayer_mane_outline_color, 0)
GLOBAL(int, presetplayer_tail_outline_color, 0)
