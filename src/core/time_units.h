#pragma once

// Ticks of sixtieths of a second, as timers and the new core count them.
constexpr double seconds(double n) { return 60 * n; }
constexpr double minutes(double n) { return 3600 * n; }
constexpr double hours(double n) { return 216000 * n; }
