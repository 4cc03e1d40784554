#pragma once
#include "kit/album.h"

// Each draws the sprites of one group; figures.cpp runs them all.
namespace figures {

void draw_player(kit::Album& album);
void draw_people(kit::Album& album);
void draw_monsters(kit::Album& album);
void draw_remains(kit::Album& album);
void draw_weapons(kit::Album& album);
void draw_victims(kit::Album& album);
void draw_hazards(kit::Album& album);
void draw_portraits(kit::Album& album);
void draw_sheets(kit::Album& album);

}  // namespace figures
