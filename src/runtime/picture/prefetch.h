#pragma once

#include "runtime/asset.h"

namespace picture {

// Sends a sprite's pictures to the graphics card before it is first drawn, a little in each frame, so that neither
// the start nor the first sight of a monster takes time.
void prefetch(Sprite sprite);
void prefetch_some();
void forget_prefetches();

}  // namespace picture
