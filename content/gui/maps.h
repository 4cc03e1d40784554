#pragma once
#include "kit/album.h"

void draw_maps(kit::Album& album);
