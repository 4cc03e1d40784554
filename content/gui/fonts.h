#pragma once
#include "kit/album.h"

void draw_fonts(kit::Album& album);
