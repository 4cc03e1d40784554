#pragma once

#include "runtime/draw.h"

// The pictures of the HD styles are eight times as large as they are shown, and the boxes behind them come in grey.
inline constexpr draw::Look hd_art{.xscale = 0.125, .yscale = 0.125};
inline constexpr draw::Look hd_cell{.xscale = 0.125, .yscale = 0.125, .tint = color::blue};

inline void draw_glowing(Sprite sprite, double frame, double x, double y, const draw::Look& look = {}) {
  const draw::Keep keep;
  draw::set_blend(draw::Blend::add);
  draw::sprite(sprite, frame, x, y, look);
}
