#pragma once
#include "kit/album.h"

void draw_hints(kit::Album& album);  // the moving pictures that teach a control
