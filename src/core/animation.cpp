#include "core/animation.h"

#include <algorithm>
#include <cmath>

#include "core/game_time.h"

bool anim_check_frame(int frame, double current, double previous) {
  return std::floor(current) == frame && std::floor(previous) != frame;
}

int anim_get_frame(double current, double previous) {
  const double frame = std::floor(current);
  return frame == std::floor(previous) ? -1 : static_cast<int>(frame);
}

void anim_loop(Instance& self, double speed, double end, double restart) {
  anim_loop_custom(self.image_index, speed, end, restart);
}

void anim_loop_custom(double& counter, double speed, double end, double restart) {
  counter += speed * world_units();
  if (counter >= end) counter = restart;
}

void anim_start(Instance& self, double speed, int frames) {
  const double last = frames - 1;
  if (self.image_index < last) self.image_index = std::min(last, self.image_index + speed * world_units());
}
