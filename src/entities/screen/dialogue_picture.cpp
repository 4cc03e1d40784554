#include "entities/screen/dialogue_picture.h"

#include "core/globals_time.h"

void DialoguePicture::initialize() {
  external_.setup({.frames = frames, .remove_background = remback, .smooth = smooth, .origin_x = ox, .origin_y = oy});
  external_.setup_nineslice(ninesl, ninesl_L, ninesl_R, ninesl_T, ninesl_B);
}

void DialoguePicture::animate() {
  if (name.empty()) return;
  image += global::delta_speed * anim;
  if (image > frames - 1) image = 0;
}

void DialoguePicture::draw(const std::string& assets_folder, double x, double y) {
  if (name.empty()) return;
  name = external_.draw_precache(name, assets_folder, image, x + border_L, y + border_T,
                                 {.xscale = xscale, .yscale = yscale, .angle = angle, .tint = col, .alpha = alpha});
}
