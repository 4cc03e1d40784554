#pragma once
#include "kit/album.h"

void draw_classic_hud(kit::Album& album);
void draw_hd_hud(kit::Album& album);
void draw_small_huds(kit::Album& album);  // Simplified and Accurate, and the marks over monsters
void draw_markers(kit::Album& album);     // what floats over things in the room, aims and cursors
