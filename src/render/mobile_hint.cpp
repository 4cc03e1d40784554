#include "render/mobile_hint.h"

#include "runtime/draw.h"
#include "runtime/shader.h"

namespace {

constexpr Color light_blue = 0xffc370, dark_blue = 0x4e0806;

void draw_hint(Sprite button, double x, double y, Color tint, const MobileHint& look) {
  const double plate_scale = look.plate_scale / 5;
  draw::sprite(look.plate, 0, x, y, {.xscale = plate_scale, .yscale = plate_scale});
  draw::sprite(button, 0, x, y + look.symbol_y_offset,
               {.xscale = look.symbol_scale, .yscale = look.symbol_scale, .tint = tint});
}

}  // namespace

void draw_mobile_hint_animated(Sprite button, double x, double y, bool pressed, const MobileHint& look) {
  shader::use(shader::Program::touch_button);
  shader::set(shader::Program::touch_button, "brightness", pressed ? 0.5 : 0);
  draw_hint(button, x, y, pressed ? light_blue : dark_blue, look);
  shader::use(shader::Program::none);
}

void draw_mobile_hint_static(Sprite button, double x, double y, const MobileHint& look) {
  draw_hint(button, x, y, light_blue, look);
}
