#include "core/game_time.h"

#include <algorithm>
#include <cmath>

#include "core/globals_game.h"
#include "core/globals_time.h"

namespace {
// Ten steps of a tenth are a little less than one. Whatever is due in a frame happens in that frame all the same.
constexpr double hair = 1e-6;
}  // namespace

double frame_units() {
  constexpr double shortest = 0.01, longest = 3;
  // Maps and scripts may have written anything.
  return std::isnan(global::delta_speed) ? shortest : std::clamp<double>(global::delta_speed, shortest, longest);
}

double world_units() { return global::game_freeze ? 0 : frame_units(); }

bool run_out(double& left) {
  if (left <= 0) return false;
  left -= frame_units();
  if (left > hair) return false;
  left = 0;
  return true;
}

int beats(double& since, double every) {
  since += frame_units();
  if (every <= 0 || since < every - hair) return 0;
  const double due = std::floor((since + hair) / every);
  since -= due * every;
  return static_cast<int>(due);
}

bool approach(double& value, double goal, double speed) {
  const double step = speed * frame_units(), left = goal - value;
  value = std::abs(left) <= step + hair ? goal : value + std::copysign(step, left);
  return value == goal;
}

double eased_share(double share) {
  constexpr double sixtieth = 0.5;
  return 1 - std::pow(1 - std::clamp(share, 0.0, 1.0), frame_units() / sixtieth);
}

void ease(double& value, double goal, double share) { value += (goal - value) * eased_share(share); }

double walking_speed(double step) { return step / frame_units(); }
