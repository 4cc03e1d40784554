#pragma once

#include "core/game_time.h"
#include "entities/core/posed_picture.h"
#include "runtime/sprites.h"

// One of the pictures that a dialogue's box is put together from.
class DialoguePicture : public PosedPicture {
 public:
  explicit DialoguePicture(const Instance& owner, const char* name = "", double border_left = 0)
      : PosedPicture(owner, name), border_L(border_left) {}

  struct Declared {
    template <class Owner>
    Declared(ObjectType& type, const std::string& prefix, DialoguePicture Owner::*picture) {
      declare_posed(type, prefix, picture, "_col");
      declare(type, prefix + "_anim", picture, &DialoguePicture::anim);
      declare(type, prefix + "_ninesl", picture, &DialoguePicture::ninesl);
      declare(type, prefix + "_ninesl_L", picture, &DialoguePicture::ninesl_L);
      declare(type, prefix + "_ninesl_R", picture, &DialoguePicture::ninesl_R);
      declare(type, prefix + "_ninesl_T", picture, &DialoguePicture::ninesl_T);
      declare(type, prefix + "_ninesl_B", picture, &DialoguePicture::ninesl_B);
      declare(type, prefix + "_border_L", picture, &DialoguePicture::border_L);
      declare(type, prefix + "_border_T", picture, &DialoguePicture::border_T);
    }
  };

  void initialize() {
    NamedPicture::initialize();
    external_.setup_nineslice(ninesl, ninesl_L, ninesl_R, ninesl_T, ninesl_B);
  }

  // Never rests on the last frame, as maps have it.
  void animate() {
    image += frame_units() * anim;
    if (image > last_frame()) image = 0;
  }

  void draw(const std::string& assets_folder, double x, double y) {
    PosedPicture::draw(assets_folder, x + border_L, y + border_T);
  }

  Box place_at(double x, double y) const {  // as it was drawn last
    const double left = x + border_L, top = y + border_T;
    if (!is_shown() || !index()) return {};
    return {left, top, left + sprites::width(index()) * xscale, top + sprites::height(index()) * yscale};
  }

 private:
  bool ninesl = false;  // a file keeps its borders when it is scaled
  double ninesl_L = 8, ninesl_R = 8, ninesl_T = 8, ninesl_B = 8;
  double border_L, border_T = 0;  // from the place that it is drawn at
};
