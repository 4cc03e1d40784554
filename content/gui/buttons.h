#pragma once
#include "kit/album.h"

void draw_buttons(kit::Album& album);  // touch buttons and the buttons of the main menu
