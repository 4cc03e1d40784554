#pragma once
#include "kit/album.h"

void draw_plain_pictures(kit::Album& album);
