#pragma once

#include "runtime/globals.h"

GLOBAL(bool, window_centrify, false)  // centre the window in the next frame

// Only the window gives way to a small display, by one such step after another: the picture is then shown scaled down.
void resize_window_to_fit(double width, double height, double step_x, double step_y);

void game_set_framerate();
void game_set_resolution(bool resize_window = true);
void game_textures_prefetch();
void game_textures_flush();
