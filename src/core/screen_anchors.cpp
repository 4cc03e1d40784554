#include "core/screen_anchors.h"

#include <algorithm>

#include "runtime/draw.h"
#include "runtime/window.h"

GuiAnchors window_get_gui_anchor() { return window_get_gui_anchor(window::width(), window::height()); }

GuiAnchors window_get_gui_anchor(double window_width, double window_height) {
  const double width = window::gui_width(), height = window::gui_height();
  const double scale = std::min(window_width / width, window_height / height);
  const double left = (width - window_width / scale) / 2, right = width - left;
  const double top = (height - window_height / scale) / 2, bottom = height - top;
  return {
      .no = {0, 0},
      .top_left = {left, top},
      .top_middle = {width / 2, top},
      .top_right = {right, top},
      .middle_left = {left, height / 2},
      .centre = {width / 2, height / 2},
      .middle_right = {right, height / 2},
      .bottom_left = {left, bottom},
      .bottom_middle = {width / 2, bottom},
      .bottom_right = {right, bottom},
  };
}

Position get_selected_anchor_offset_from_window_gui_anchor(int anchor) {
  return get_selected_anchor_offset_from_window_gui_anchor(anchor, window_get_gui_anchor());
}

Position get_selected_anchor_offset_from_window_gui_anchor(int anchor, const GuiAnchors& anchors) {
  constexpr Position GuiAnchors::*by_number[] = {
      &GuiAnchors::no,          &GuiAnchors::centre,        &GuiAnchors::top_left,     &GuiAnchors::middle_left,
      &GuiAnchors::bottom_left, &GuiAnchors::bottom_middle, &GuiAnchors::bottom_right, &GuiAnchors::middle_right,
      &GuiAnchors::top_right,   &GuiAnchors::top_middle};
  const bool known = anchor >= 0 && anchor < static_cast<int>(std::size(by_number));
  return anchors.*(known ? by_number[anchor] : &GuiAnchors::top_left);
}

void window_draw_borders(Color color) {
  const double width = window::gui_width(), height = window::gui_height();
  const double difference = window::width() / window::height() - width / height;
  const auto bar = [color](double x, double y, double bar_width, double bar_height) {
    draw::sprite_stretched("spr_whitepixel", 0, x, y, bar_width, bar_height, color);
  };
  if (difference < 0) {
    const double thickness = -difference * width / 2;
    bar(0, -thickness, width, thickness);
    bar(0, height, width, thickness);
  } else if (difference > 0) {
    const double thickness = difference * height / 2;
    bar(-thickness, 0, thickness, height);
    bar(width, 0, thickness, height);
  }
}

void fill_screen(Color color, double alpha) {
  if (alpha > 0) draw::pane(-80, -16, 399, 255, color, alpha);
}
