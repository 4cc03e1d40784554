#pragma once

#include <string>

#include "core/kinds.h"
#include "core/of_the_moment.h"

// A stroke of lightning from the sky. The level draws it over its dark.
class ThunderObject : public Instance {
  OBJECT(ThunderObject, "obj_thunder", Instance)
  OF_THE_MOMENT
  VARIABLE(ListRef, col, colors(0xffffff, 0xffff00, 0xff0000, 0xffffff))
  VARIABLE(double, timer, 0)
  VARIABLE(std::string, e_target, "")  // activated when it is over

  void created() override;
  void step() override;
  void destroyed() override;

 protected:
  // Two that the bolt mixes, that of its glow, and that of its light on the ground.
  static ListRef colors(int bolt_a, int bolt_b, int glow, int light) {
    return std::make_shared<List>(List{bolt_a, bolt_b, glow, light});
  }
};

// That of a strong shot.
KIND(ThunderRedObject, "obj_thunder_red", ThunderObject, col = colors(0xffffff, 0x40a0ff, 0x0000ff, 0x0013ff))
