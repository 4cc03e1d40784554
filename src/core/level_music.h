#pragma once

#include <array>

#include "runtime/globals.h"
#include "runtime/sound.h"

GLOBAL(int, level_music_current, -1)  // -1: none

// The music that the level plays, none at times. Others pause it while they play their own.
PlayingSound level_music_playing();
void set_level_music(PlayingSound music);

// Silences every piece of music, whoever plays it, and forgets the level's.
void game_music_stop();

// The arcade's music comes in sets of short pieces, of which one follows the other as the game goes: an intro, four
// for quiet times (no key, the steel, the brass, the copper key), four for fights, and the end of the run.
using ArcadeStems = std::array<Sound, 10>;
inline constexpr int lantern_stems = 12;       // the set after the common ones
const ArcadeStems& arcade_stems(int set);  // 0 to 12
