#include <algorithm>
#include <cmath>

#include "runtime/color.h"

namespace color {
namespace {
int byte_of(double value) { return static_cast<int>(std::lround(std::clamp(value, 0.0, 255.0))); }
}  // namespace

Color rgb(double red, double green, double blue) { return byte_of(red) | byte_of(green) << 8 | byte_of(blue) << 16; }

Color hsv(double hue, double saturation, double value) {
  const double sixth = std::clamp(hue, 0.0, 255.0) / 255 * 6, share = std::clamp(saturation, 0.0, 255.0) / 255;
  const double light = std::clamp(value, 0.0, 255.0);
  const auto channel = [&](double offset) {
    const double place = std::fmod(offset + sixth, 6);
    return light - light * share * std::clamp(std::min(place, 4 - place), 0.0, 1.0);
  };
  return rgb(channel(5), channel(3), channel(1));
}

double value_of(Color c) { return std::max({red_of(c), green_of(c), blue_of(c)}); }

double saturation_of(Color c) {
  const double light = value_of(c), dark = std::min({red_of(c), green_of(c), blue_of(c)});
  return light == 0 ? 0 : (light - dark) / light * 255;
}

double hue_of(Color c) {
  const double red = red_of(c), green = green_of(c), blue = blue_of(c);
  const double light = value_of(c), span = light - std::min({red, green, blue});
  if (span == 0) return 0;
  double sixth = light == red ? (green - blue) / span : light == green ? 2 + (blue - red) / span : 4 + (red - green) / span;
  if (sixth < 0) sixth += 6;
  return sixth / 6 * 255;
}

Color mix(Color from, Color to, double amount) {
  const auto between = [&](int a, int b) { return a + (b - a) * amount; };
  return rgb(between(red_of(from), red_of(to)), between(green_of(from), green_of(to)),
             between(blue_of(from), blue_of(to)));
}

}  // namespace color
