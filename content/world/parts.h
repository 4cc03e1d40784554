#pragma once
#include "solid.h"
#include "workshop.h"

#include <string_view>

namespace world {

// Parts that many props share.

// A tongue of fire round a point; it flickers through six frames.
void burn(Solid& solid, Spot at, double size, int frame, const kit::Ramp& ramp = kit::palette::fire);

// Something spilt on the floor.
void puddle(Solid& solid, double x, double y, double radius, const Stuff& stuff);

// A cabinet of doors and drawers; drawers lie one above the other, over the doors.
struct Cabinet {
  double wide, deep, high;
  kit::Ramp body = kit::palette::wood;
  int doors = 0, drawers = 0;
  kit::Ramp fitting = kit::palette::brass;
};
// `open` runs from 0 to 1: the topmost drawer comes out, or the doors swing.
void cabinet(Solid& solid, const Cabinet& cabinet, double open = 0);
// Opens and closes over its frames, as the game plays it; `more` stands on top.
void make_cabinet(Workshop& workshop, const std::string& name, int frames, const Cabinet& cabinet,
                  const std::function<void(Solid&)>& more = {});

// Capitals, figures and a few signs, three pixels wide and five high, four pixels apart.
void write(kit::Canvas& canvas, int x, int y, std::string_view text, kit::Color color);

// Linen, paper and china: white without being the brightest thing in view.
inline kit::Ramp bone_white() {
  return {{kit::rgb(0x4a4650), kit::rgb(0x7d7880), kit::rgb(0xb0aaa8), kit::rgb(0xd6d0c6), kit::rgb(0xf0ebdc)}};
}
// Black things, a little lighter than the outline.
inline kit::Ramp ink_ramp() {
  return {{kit::rgb(0x0a0812), kit::rgb(0x14121c), kit::rgb(0x1f1c2a), kit::rgb(0x34303f), kit::rgb(0x565064)}};
}

}  // namespace world
