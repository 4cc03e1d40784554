#pragma once
#include "kit/album.h"

void draw_flags(kit::Album& album);
void draw_menus(kit::Album& album);          // backdrops and pictures of the menu pages
void draw_save_pictures(kit::Album& album);  // the card of a saved game
