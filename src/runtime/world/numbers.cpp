#include "runtime/numbers.h"

#include <chrono>
#include <cmath>
#include <limits>
#include <numbers>
#include <optional>
#include <sstream>

#include "runtime/room_luck.h"

namespace {
constexpr double degree = std::numbers::pi / 180;

// A small generator with a long period; the same seed gives the same game on every machine.
std::uint64_t generator[2] = {0x9e3779b97f4a7c15u, 0xd1b54a32d192ed03u};

std::uint64_t next() {
  std::uint64_t a = generator[0];
  const std::uint64_t b = generator[1];
  const std::uint64_t result = a + b;
  generator[0] = b;
  a ^= a << 23;
  generator[1] = a ^ b ^ (a >> 18) ^ (b >> 5);
  return result;
}
}  // namespace

double round_half_even(double value) { return std::nearbyint(value); }

double clamped(double value, double low, double high) {
  if (value > high) value = high;
  return value < low ? low : value;
}

double sign_of(double value) { return value > 0 ? 1 : value < 0 ? -1 : 0; }

int whole_of(double value) {
  using Whole = std::numeric_limits<int>;
  return std::isnan(value) ? 0 : static_cast<int>(clamped(value, Whole::min(), Whole::max()));
}

double direction_to(double x1, double y1, double x2, double y2) {
  if (x1 == x2 && y1 == y2) return 0;
  const double direction = std::atan2(y1 - y2, x2 - x1) / degree;
  return direction < 0 ? direction + 360 : direction;
}

double distance_between(double x1, double y1, double x2, double y2) { return std::hypot(x2 - x1, y2 - y1); }

double angle_difference(double destination, double source) {
  const double difference = std::fmod(destination - source, 360);
  if (difference > 180) return difference - 360;
  if (difference < -180) return difference + 360;
  return difference;
}

namespace {
// Right angles are exact, so that walking straight doesn't drift.
double cosine(double degrees) {
  const double turned = std::fmod(std::abs(degrees), 360);
  if (turned == 90 || turned == 270) return 0;
  return std::cos(degrees * degree);
}
}  // namespace

double offset_x(double length, double direction) { return length * cosine(direction); }
double offset_y(double length, double direction) { return -length * cosine(direction - 90); }

namespace chance {

std::string luck() {
  std::ostringstream text;
  text << std::hex << generator[0] << ' ' << generator[1];
  return text.str();
}

bool resume(std::string_view luck) {
  std::istringstream text{std::string(luck)};
  std::uint64_t first = 0, second = 0;
  if (!(text >> std::hex >> first >> second) || (first == 0 && second == 0)) return false;
  generator[0] = first;
  generator[1] = second;
  return true;
}

void seed(std::uint64_t seed) {
  for (std::uint64_t& part : generator) {
    seed += 0x9e3779b97f4a7c15u;
    std::uint64_t mixed = seed;
    mixed = (mixed ^ (mixed >> 30)) * 0xbf58476d1ce4e5b9u;
    mixed = (mixed ^ (mixed >> 27)) * 0x94d049bb133111ebu;
    part = mixed ^ (mixed >> 31);
  }
}

namespace {
std::optional<std::uint64_t> fixed_seed;
}
void fix_seed(std::uint64_t fixed) {
  fixed_seed = fixed;
  seed(fixed);
}
void seed_from_clock() {
  seed(fixed_seed ? *fixed_seed
                  : static_cast<std::uint64_t>(std::chrono::system_clock::now().time_since_epoch().count()));
  fixed_seed.reset();
}

double real(double below) { return static_cast<double>(next() >> 11) * 0x1.0p-53 * below; }
double real(double from, double to) { return from + real(to - from); }

int whole(int from, int to) {
  if (to < from) std::swap(from, to);
  const std::uint64_t count = static_cast<std::uint64_t>(std::int64_t{to} - from) + 1;
  return static_cast<int>(from + static_cast<std::int64_t>((next() >> 32) * count >> 32));
}

bool one_in(int n) { return whole(0, n - 1) == 0; }

}  // namespace chance
