#pragma once

#include <cmath>
#include <numbers>

// A point on a circle. Angles are degrees that turn clockwise on the screen, unlike those of directions.
inline double circumference_x(double angle, double radius) { return radius * std::cos(angle * std::numbers::pi / 180); }
inline double circumference_y(double angle, double radius) { return radius * std::sin(angle * std::numbers::pi / 180); }
