#pragma once

#include <span>
#include <string_view>

#include "runtime/asset.h"
#include "runtime/color.h"

// Text that names keys: "<ENTER>". Fingers are shown the picture of the touch button that does the same:
//
//   const TextIcon icons[] = {{"<ENTER>,", "spr_touch_button_ok"}, {"<ENTER>", "spr_touch_button_ok"}};
//   draw_text_rich_sprite(160, 192, text, icons, {.spacing = -25});
//
// All is drawn with the current font, colour and alignment; to the right texts with icons can't be aligned.

struct TextIcon {
  std::string_view marker;  // with its full stop or comma, that one goes as well
  Sprite sprite;
  double frame = 0;
};

struct TextIconLook {
  double scale = 1;
  double spacing = 0;  // added to the room that an icon takes; below 0 the text moves closer
  Color tint = color::white;
  double alpha = 1;
  double x_offset = 0, y_offset = 7;  // of the icon's middle; the letters have theirs 7 below the top of the line
};

// The first icon of the list whose marker occurs anywhere stands in for it everywhere; other markers stay letters.
void draw_text_rich_sprite(double x, double y, std::string_view text, std::span<const TextIcon> icons,
                           const TextIconLook& look = {});

struct TextWrap {
  double line_height, width;
  std::string_view separator = " ";  // between words
};
void draw_text_rich_sprite_multiline(double x, double y, std::string_view text, std::span<const TextIcon> icons,
                                     const TextIconLook& look, const TextWrap& wrap);
