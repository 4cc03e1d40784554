#include "world/levelflow/noise_screen.h"

#include "runtime/draw.h"
#include "runtime/numbers.h"

void NoiseScreen::draw() const {
  constexpr int cell = 16;
  for (int row = 0; row < rows; ++row)
    for (int column = 0; column < columns; ++column)
      draw::sprite("spr_deathBG", chance::whole(first, last), left + column * cell, top + row * cell);
}
