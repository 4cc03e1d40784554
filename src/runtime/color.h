#pragma once

// Colours are whole numbers with red in the low byte: 0xBBGGRR.
using Color = int;

namespace color {
inline constexpr Color white = 0xffffff, black = 0, red = 0x0000ff, green = 0x008000, lime = 0x00ff00,
                       blue = 0xff0000, yellow = 0x00ffff, orange = 0x40a0ff, aqua = 0xffff00, fuchsia = 0xff00ff,
                       gray = 0x808080, dark_gray = 0x404040, light_gray = 0xc0c0c0, maroon = 0x000080,
                       navy = 0x800000, olive = 0x008080, purple = 0x800080, silver = 0xc0c0c0, teal = 0x808000;

constexpr int red_of(Color c) { return c & 255; }
constexpr int green_of(Color c) { return c >> 8 & 255; }
constexpr int blue_of(Color c) { return c >> 16 & 255; }
Color rgb(double red, double green, double blue);          // 0 to 255, clamped, rounded
Color hsv(double hue, double saturation, double value);    // scales of 0 to 255
double hue_of(Color c);
double saturation_of(Color c);
double value_of(Color c);
Color mix(Color from, Color to, double amount);
}  // namespace color
