#pragma once
#include <algorithm>
#include <array>
#include <cmath>
#include <cstdint>

namespace kit {

struct Color {
  std::uint8_t r = 0, g = 0, b = 0, a = 0;
  bool operator==(const Color&) const = default;
  bool empty() const { return a == 0; }
};

inline constexpr Color clear{};

// rgb(0xff8800) reads as in any paint program.
constexpr Color rgb(std::uint32_t hex, std::uint8_t alpha = 255) {
  return {std::uint8_t(hex >> 16), std::uint8_t(hex >> 8), std::uint8_t(hex), alpha};
}

constexpr Color with_alpha(Color color, double alpha) {
  color.a = std::uint8_t(std::clamp(alpha, 0.0, 1.0) * 255 + 0.5);
  return color;
}

constexpr Color mix(Color from, Color to, double share) {
  share = std::clamp(share, 0.0, 1.0);
  auto part = [share](int x, int y) { return std::uint8_t(x + (y - x) * share + 0.5); };
  return {part(from.r, to.r), part(from.g, to.g), part(from.b, to.b), part(from.a, to.a)};
}

constexpr Color multiply(Color color, Color light) {
  return {std::uint8_t(color.r * light.r / 255), std::uint8_t(color.g * light.g / 255),
          std::uint8_t(color.b * light.b / 255), color.a};
}

// One material in five tones: 0 lies in its own shadow, 2 is its plain colour, 4 is a highlight.
struct Ramp {
  std::array<Color, 5> tones;

  constexpr const Color& operator[](int tone) const { return tones[std::size_t(std::clamp(tone, 0, 4))]; }
  // light runs from 0 (turned away) to 1 (facing the lamp)
  constexpr const Color& lit(double light) const { return (*this)[int(std::clamp(light, 0.0, 0.999) * 5)]; }
};

// Shadows grow cold and lights warm, so a ramp made from one colour sits well beside the others.
constexpr Ramp ramp_of(Color plain) {
  constexpr Color cold = rgb(0x0d0b1e), warm = rgb(0xfff0cf);
  return {{mix(plain, cold, 0.72), mix(plain, cold, 0.42), plain, mix(plain, warm, 0.24), mix(plain, warm, 0.55)}};
}

}  // namespace kit
