#pragma once

#include "core/position.h"
#include "runtime/color.h"

// Where the window's edges lie beside the GUI area of 320 by 240, in its units. In a wide window the left ones are
// below 0 and the right ones beyond 320.
struct GuiAnchors {
  Position no, top_left, top_middle, top_right, middle_left, centre, middle_right, bottom_left, bottom_middle,
      bottom_right;
};
GuiAnchors window_get_gui_anchor();
GuiAnchors window_get_gui_anchor(double window_width, double window_height);

// By the numbers of the touch layout's file: 0 none, 1 centre, then counter-clockwise from 2, top left.
Position get_selected_anchor_offset_from_window_gui_anchor(int anchor);
Position get_selected_anchor_offset_from_window_gui_anchor(int anchor, const GuiAnchors& anchors);

// Bars over the margins beside or above the GUI area.
void window_draw_borders(Color color = color::black);

void fill_screen(Color color, double alpha);  // the margins, too
