#pragma once
#include "kit/album.h"

void draw_overlays(kit::Album& album);  // what lies over the whole screen while playing
