#pragma once

#include <string_view>

#include "runtime/draw.h"

// Text that lies on a level itself, without a pane of its own. A thin edge keeps it legible on black, on snow and in the
// flashlight's beam: a pale one round dark letters, a dark one round light letters.
void draw_edged_text(double x, double y, std::string_view text, const draw::TextLook& look = {});
