#pragma once

#include "runtime/globals.h"
#include "runtime/sound.h"

GLOBAL(int, level_music_current, -1)  // -1: none

// The music that the level plays, none at times. Others pause it while they play their own.
PlayingSound level_music_playing();
void set_level_music(PlayingSound music);

// Silences every piece of music, whoever plays it, and forgets the level's.
void game_music_stop();
