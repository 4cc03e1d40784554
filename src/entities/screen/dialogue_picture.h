#pragma once

#include "entities/screen/named_picture.h"

// One of the pictures that a dialogue's box is put together from.
class DialoguePicture : public NamedPicture {
 public:
  explicit DialoguePicture(const Instance& owner, const char* name = "", double border_left = 0)
      : NamedPicture(owner, name), border_L(border_left) {}

  struct Declared {
    template <class Owner>
    Declared(ObjectType& type, const std::string& prefix, DialoguePicture Owner::*picture) {
      declare_all(type, prefix, picture);
      declare(type, prefix + "_ninesl", picture, &DialoguePicture::ninesl);
      declare(type, prefix + "_ninesl_L", picture, &DialoguePicture::ninesl_L);
      declare(type, prefix + "_ninesl_R", picture, &DialoguePicture::ninesl_R);
      declare(type, prefix + "_ninesl_T", picture, &DialoguePicture::ninesl_T);
      declare(type, prefix + "_ninesl_B", picture, &DialoguePicture::ninesl_B);
      declare(type, prefix + "_xscale", picture, &DialoguePicture::xscale);
      declare(type, prefix + "_yscale", picture, &DialoguePicture::yscale);
      declare(type, prefix + "_angle", picture, &DialoguePicture::angle);
      declare(type, prefix + "_col", picture, &DialoguePicture::col);
      declare(type, prefix + "_alpha", picture, &DialoguePicture::alpha);
      declare(type, prefix + "_border_L", picture, &DialoguePicture::border_L);
      declare(type, prefix + "_border_T", picture, &DialoguePicture::border_T);
    }
  };

  void initialize();
  void animate();  // never rests on the last frame, as maps have it
  void draw(const std::string& assets_folder, double x, double y);

 private:
  bool ninesl = false;  // a file keeps its borders when it is scaled
  double ninesl_L = 8, ninesl_R = 8, ninesl_T = 8, ninesl_B = 8;
  double xscale = 1, yscale = 1, angle = 0;
  int col = 0xffffff;
  double alpha = 1;
  double border_L, border_T = 0;  // from the place that it is drawn at
};
