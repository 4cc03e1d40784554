#include "entities/core/named_picture.h"

#include "core/game_time.h"

void NamedPicture::initialize() {
  external_.setup({.frames = frames, .remove_background = remback, .smooth = smooth, .origin_x = ox, .origin_y = oy});
  is_ready_ = true;
}

void NamedPicture::animate() {
  if (frames < 2) return;
  image += frame_units() * anim;
  if (image >= frames) image = 0;
}

void NamedPicture::draw(const std::string& assets_folder, double frame, double x, double y, const draw::Look& look) {
  if (is_shown() && is_ready_) name = external_.draw_precache(name, assets_folder, frame, x, y, look);
}
