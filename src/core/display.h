#pragma once

#include "runtime/globals.h"

GLOBAL(bool, window_centrify, false)  // centre the window in the next frame

void game_set_framerate();
void game_set_resolution(bool resize_window = true);
void game_textures_prefetch();
void game_textures_flush();
