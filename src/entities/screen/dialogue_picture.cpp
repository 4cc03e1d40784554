#include "entities/screen/dialogue_picture.h"

#include "core/game_time.h"

void DialoguePicture::initialize() {
  NamedPicture::initialize();
  external_.setup_nineslice(ninesl, ninesl_L, ninesl_R, ninesl_T, ninesl_B);
}

void DialoguePicture::animate() {
  image += frame_units() * anim;
  if (image > frames - 1) image = 0;
}

void DialoguePicture::draw(const std::string& assets_folder, double x, double y) {
  PosedPicture::draw(assets_folder, x + border_L, y + border_T);
}
