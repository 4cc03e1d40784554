#pragma once

#include "entities/core/named_picture.h"

// A named picture that maps also scale, turn, tint and fade: "e_sprite_xscale", "e_sprite_angle" …
class PosedPicture : public NamedPicture {
 public:
  using NamedPicture::NamedPicture;

  struct Declared {
    template <class Owner>
    Declared(ObjectType& type, const std::string& prefix, PosedPicture Owner::*picture, bool moves = true) {
      declare_posed(type, prefix, picture, "_color");
      if (moves) declare(type, prefix + "_anim", picture, &PosedPicture::anim);
    }
  };

  void draw(const std::string& assets_folder, double x, double y) {
    NamedPicture::draw(assets_folder, image, x, y,
                       {.xscale = xscale, .yscale = yscale, .angle = angle, .tint = color, .alpha = alpha});
  }

  double xscale = 1, yscale = 1, angle = 0;
  int color = 0xffffff;
  double alpha = 1;

 protected:
  template <class Owner, class Picture>
  static void declare_posed(ObjectType& type, const std::string& prefix, Picture Owner::*picture, const char* tint) {
    declare_still(type, prefix, picture);
    declare(type, prefix + "_xscale", picture, &PosedPicture::xscale);
    declare(type, prefix + "_yscale", picture, &PosedPicture::yscale);
    declare(type, prefix + "_angle", picture, &PosedPicture::angle);
    declare(type, prefix + tint, picture, &PosedPicture::color);
    declare(type, prefix + "_alpha", picture, &PosedPicture::alpha);
  }
};
