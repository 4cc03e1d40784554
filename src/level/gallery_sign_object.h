#pragma once

#include <string>

#include "core/fonts.h"
#include "runtime/draw.h"
#include "runtime/instances.h"

// Names a family of the gallery.
class GallerySignObject : public Instance {
  OBJECT(GallerySignObject, "obj_gallery_sign", Instance)
  VARIABLE(std::string, text, "")

  void draw() override {
    const draw::Keep keep;
    draw::set_font(global::font_nocthera);
    draw::text(x, y, text);
  }
};
