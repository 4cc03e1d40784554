#pragma once

#include "runtime/assets/sprite_store.h"
#include "runtime/picture/painter.h"

namespace picture {

// A part of what was drawn, in the texture's own pixels. Waits for the graphics card.
Image read_back(Surface::Data& data, int left, int top, int width, int height);

}  // namespace picture
