/*
 * Declares the one call that draws the death screens into an album.
 */
#pragma once
#include "kit/album.h"

void draw_death_screens(kit::Album& album);
