#pragma once

#include <string_view>

#include "runtime/asset.h"
#include "runtime/color.h"

// The frame at the foot of the screen, with who speaks and what. Positions count from its top left.
struct DialoguePortrait {
  Sprite sprite = "spr_null";
  double frame = 0;
  double xscale = 1, yscale = 1;
  double x = 0, y = 0;
};
void dialogue_start(std::string_view text = "", Color color = color::white, const DialoguePortrait& portrait = {},
                    double text_x = 8, double text_y = 8, double width = 304);
