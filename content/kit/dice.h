#pragma once
#include <cmath>
#include <cstdint>
#include <string_view>

namespace kit {

// Chance that falls alike on every machine: the same name always gives the same picture.
class Dice {
 public:
  explicit Dice(std::string_view name) {
    for (char letter : name) state_ = (state_ ^ std::uint8_t(letter)) * 0x100000001b3ull;
  }
  explicit Dice(std::uint64_t seed) : state_(seed) {}

  std::uint64_t next() {
    std::uint64_t z = (state_ += 0x9e3779b97f4a7c15ull);
    z = (z ^ (z >> 30)) * 0xbf58476d1ce4e5b9ull;
    z = (z ^ (z >> 27)) * 0x94d049bb133111ebull;
    return z ^ (z >> 31);
  }
  double unit() { return double(next() >> 11) * 0x1p-53; }
  double between(double low, double high) { return low + (high - low) * unit(); }
  int whole(int low, int high) { return low + int(next() % std::uint64_t(high - low + 1)); }  // both included
  bool chance(double share) { return unit() < share; }

 private:
  std::uint64_t state_ = 0xcbf29ce484222325ull;
};

// Smooth noise from 0 to 1; features are about one unit wide. With a period it tiles.
inline double noise(double x, double y, std::uint64_t seed = 0, int period = 0) {
  auto corner = [&](int cx, int cy) {
    if (period > 0) cx = ((cx % period) + period) % period, cy = ((cy % period) + period) % period;
    return Dice(seed * 0x9e3779b1u + std::uint64_t(std::uint32_t(cx)) * 73856093u +
                std::uint64_t(std::uint32_t(cy)) * 0x5bd1e995ull * 19349663u)
        .unit();
  };
  int ix = int(std::floor(x)), iy = int(std::floor(y));
  double fx = x - ix, fy = y - iy;
  fx = fx * fx * (3 - 2 * fx), fy = fy * fy * (3 - 2 * fy);
  double top = corner(ix, iy) * (1 - fx) + corner(ix + 1, iy) * fx;
  double bottom = corner(ix, iy + 1) * (1 - fx) + corner(ix + 1, iy + 1) * fx;
  return top * (1 - fy) + bottom * fy;
}

}  // namespace kit
