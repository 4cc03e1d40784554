#include "runtime/picture/particle_shapes.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <numbers>

#include "runtime/assets/sprite_store.h"

namespace picture {
namespace {

constexpr int side = 64;
std::array<Sprite, 14> shapes;

double soft(double edge, double value) { return std::clamp((edge - value) * side / 2, 0.0, 1.0); }

double scattered(int x, int y, int seed) {
  std::uint32_t hash = std::uint32_t(x) * 374761393u + std::uint32_t(y) * 668265263u + std::uint32_t(seed) * 2246822519u;
  hash = (hash ^ hash >> 13) * 1274126177u;
  return (hash ^ hash >> 16) % 1024 / 1023.0;
}

// Clouds of several sizes over one another, 0 to 1.
double billows(double x, double y, int seed) {
  double sum = 0, weight = 0.5;
  for (double cell = 4; cell <= 16; cell *= 2, weight /= 2) {
    const double across = x * cell, down = y * cell;
    const int column = int(std::floor(across)), row = int(std::floor(down));
    const auto ease = [](double t) { return t * t * (3 - 2 * t); };
    const double u = ease(across - column), v = ease(down - row);
    const double top = std::lerp(scattered(column, row, seed), scattered(column + 1, row, seed), u);
    const double bottom = std::lerp(scattered(column, row + 1, seed), scattered(column + 1, row + 1, seed), u);
    sum += std::lerp(top, bottom, v) * weight;
  }
  return sum / 0.875;
}

// Opacity at a place from -1 to 1.
double cover(ParticleShape shape, double x, double y) {
  using enum ParticleShape;
  const double away = std::hypot(x, y), angle = std::atan2(y, x);
  const double fade = std::clamp(1 - away, 0.0, 1.0);
  switch (shape) {
    case pixel: return 1;
    case disk: return soft(0.95, away);
    case square: return std::max(std::abs(x), std::abs(y)) < 0.95 ? 1 : 0;
    case line: return std::abs(y) < 0.05 && std::abs(x) < 0.95 ? 1 : 0;
    case star: {
      const double fifth = std::numbers::pi / 5;
      const double turn = std::fmod(angle + std::numbers::pi * 2.5, 2 * fifth) - fifth;  // from the nearest valley
      const double edge = 0.38 / (std::cos(fifth - std::abs(turn)) + 0.38 * std::sin(fifth - std::abs(turn)) * -0.2);
      return soft(std::lerp(edge, 0.95, std::pow(std::abs(turn) / fifth, 1.6)), away);
    }
    case circle: return soft(0.95, away) * (1 - soft(0.86, away));
    case ring: return std::exp(-std::pow((away - 0.75) / 0.12, 2));
    case sphere: return fade > 0 ? std::sqrt(fade) : 0;
    case flare: return std::pow(fade, 2.2);
    case spark: {
      const double rays = std::max(std::pow(std::abs(std::cos(angle * 2)), 12.0), std::pow(std::abs(std::cos(angle * 3 + 1)), 24.0) * 0.7);
      return std::clamp(std::pow(fade, 3) * 1.4 + rays * std::pow(fade, 1.6), 0.0, 1.0);
    }
    case explosion: return std::clamp(fade * 2.4 * (0.15 + billows(x + 2, y + 2, 1)) - 0.25, 0.0, 1.0);
    case cloud: return std::clamp(fade * 1.7 * billows(x + 2, y + 2, 2) - 0.12, 0.0, 0.85);
    case smoke: return std::clamp(std::pow(fade, 1.3) * (0.35 + 0.75 * billows(x + 2, y + 2, 3)), 0.0, 0.8);
    case snow: {
      const double sixth = std::numbers::pi / 3;
      const double turn = std::abs(std::remainder(angle, sixth));
      const double off = away * std::sin(turn), along = away * std::cos(turn);
      const double twig = std::min(std::abs(off - (along - 0.4) * 0.8), std::abs(off - (along - 0.65) * 0.8));
      const bool on_twig = off < 0.22 && twig < 0.05 && along > 0.4;
      return along < 0.95 && (off < 0.05 || on_twig) ? 1 : 0;
    }
  }
  return 0;
}

}  // namespace

Sprite particle_shape(ParticleShape shape) {
  Sprite& known = shapes[std::size_t(shape)];
  if (sprite_store::find(known)) return known;
  const int size = shape == ParticleShape::pixel ? 1 : side;
  Image image{size, size, std::vector<std::uint8_t>(std::size_t(size) * size * 4, 255)};
  for (int y = 0; y < size; ++y)
    for (int x = 0; x < size; ++x)
      image.at(x, y)[3] =
          std::uint8_t(cover(shape, (x + 0.5) / size * 2 - 1, (y + 0.5) / size * 2 - 1) * 255 + 0.5);
  auto made = std::make_unique<StoredSprite>();
  made->width = made->height = size;
  made->origin_x = made->origin_y = size / 2.0;
  made->set_strip(std::move(image));
  return known = sprite_store::add(std::move(made));
}

void forget_particle_shapes() { shapes.fill(Sprite()); }

}  // namespace picture
