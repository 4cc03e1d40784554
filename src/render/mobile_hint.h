#pragma once

#include "runtime/asset.h"

// A touch button as hints show it: its symbol on a plate, both centred on the place.
struct MobileHint {
  double symbol_scale = 0.5;
  double plate_scale = 0.5;  // a fifth of it is drawn: plates are large pictures
  double symbol_y_offset = 0;
  Sprite plate = "spr_hint_mobile_base";
};
void draw_mobile_hint_animated(Sprite button, double x, double y, bool pressed, const MobileHint& look = {});
void draw_mobile_hint_static(Sprite button, double x, double y, const MobileHint& look = {});
