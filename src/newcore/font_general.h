#pragma once

#include "runtime/asset.h"

// The font of the new core.
Font font_general();
void free_font_general();
