#pragma once

#include "runtime/surface.h"

// The picture of a frame: the application surface and the window's picture, which outlives the frame.
namespace frame {

void start();
void stop();
void finish();  // the window's picture is complete

// The room's picture keeps its full size even without a window, and perhaps its own opacity.
void draw_for_file(bool clear_ground);
void draw_for_window();

// Where the application surface is shown, in the window's pixels.
struct Area {
  double left, top, width, height, scale;
};
Area shown_area();

}  // namespace frame
