#include "level/dialogue_frame.h"

#include "runtime/draw.h"

void dialogue_start(std::string_view text, Color color, const DialoguePortrait& portrait, double text_x, double text_y,
                    double width) {
  constexpr double top = 160;
  draw::sprite("spr_dev_dialogue_frame", 0, 0, top);
  draw::set_color(color);
  draw::text(text_x, top + text_y, text, {.line_distance = 10, .wrap_width = width});
  draw::set_color(color::white);
  draw::sprite(portrait.sprite, portrait.frame, portrait.x, top + portrait.y,
               {.xscale = portrait.xscale, .yscale = portrait.yscale});
}
