#pragma once
#include "kit/album.h"

void draw_cinematics(kit::Album& album);
