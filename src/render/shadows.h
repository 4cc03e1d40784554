#pragma once

#include "render/light_sources.h"

// Shadows of everything that stands in the room. The first two draw into a picture whose top left lies at that place of
// the room; what covers there becomes shadow.
void shadow_fullstatic(double ox, double oy);   // all lean the same way
void shadow_fulldynamic(double ox, double oy);  // away from every light that is near and that no wall hides
void shadow_fullbasic();                        // a dark spot under every character, straight into the room

void names_in_shadows(const NameListener& tell);
