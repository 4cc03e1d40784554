#pragma once

#include <cmath>
#include <cstddef>
#include <cstdint>
#include <vector>

// Arithmetic as the game's rules count. Directions are degrees, counter-clockwise, 0 to the right, while y
// grows downward.

double round_half_even(double value);
double clamped(double value, double low, double high);  // low when the bounds cross
double sign_of(double value);                           // -1, 0 or 1
int whole_of(double value);                             // cut toward zero and held within the range; 0 for nan
using std::lerp;                                        // lerp(from, to, amount)

double direction_to(double x1, double y1, double x2, double y2);   // 0 up to 360
double distance_between(double x1, double y1, double x2, double y2);
double angle_difference(double destination, double source);        // -180 to 180
double offset_x(double length, double direction);
double offset_y(double length, double direction);

// The program's one generator of chance.
namespace chance {
void seed(std::uint64_t seed);
void seed_from_clock();                  // another game each time, unless a scenario has fixed the seed
void fix_seed(std::uint64_t seed);       // for the next call of the above
double real(double from, double to);  // without `to`
double real(double below);            // 0 up to `below`
int whole(int from, int to);          // both ends
bool one_in(int n);

template <class Container>
auto& choose(Container& choices) {
  return choices[static_cast<std::size_t>(whole(0, static_cast<int>(choices.size()) - 1))];
}
template <class T, std::size_t count>
const T& choose(const T (&choices)[count]) {
  return choices[whole(0, static_cast<int>(count) - 1)];
}
template <class T>
void shuffle(std::vector<T>& items) {
  for (std::size_t left = items.size(); left > 1; --left) {
    using std::swap;
    swap(items[left - 1], items[static_cast<std::size_t>(whole(0, static_cast<int>(left) - 1))]);
  }
}
}  // namespace chance
