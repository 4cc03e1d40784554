#pragma once

#include "runtime/instances.h"

// A thing of any type that is as large as one wants: a pixel, stretched.
template <class T>
T& box(double x, double y, double width, double height) {
  return create<T>(x, y, 0, [&](T& made) {
    made.sprite_index = "spr_whitepixel";
    made.image_xscale = width;
    made.image_yscale = height;
  });
}
