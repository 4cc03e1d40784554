#pragma once
#include "kit/canvas.h"
#include "kit/palette.h"

#include <string_view>

// Small pictures written as text: a letter a pixel, rows parted by spaces or line ends.
//
//   .  nothing     #  ink        w  white      s i d  steel, iron, dark iron
//   r R blood      o O y fire    g G l toxin   b B c  frost
//   m M p magic    h H brass     u U copper    n N    wood          e E bone
kit::Canvas pixels(std::string_view art);

// The colour of each spell, the same in the HUD, in the hints and in the tables of the game
namespace spell {
inline constexpr kit::Color melee = kit::rgb(0xcc0000), fireball = kit::rgb(0xff8214), plasma = kit::rgb(0x8dc73f),
                            shaft = kit::rgb(0xd7d7d7), teleport = kit::rgb(0xc00000), sorcery = kit::rgb(0x00a2e8);
}

namespace metal {
inline constexpr kit::Color steel = kit::rgb(0xa5b9c3), brass = kit::rgb(0xc3aa55), copper = kit::rgb(0xc84b32);
}

constexpr kit::Color grey(int light, int alpha = 255) {
  return {std::uint8_t(light), std::uint8_t(light), std::uint8_t(light), std::uint8_t(alpha)};
}

// The picture without its colours and darker, for what the player doesn't have
kit::Canvas dimmed(const kit::Canvas& picture, double light = 0.35);
