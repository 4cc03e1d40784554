#include "level/score_number_object.h"

#include "core/globals_time.h"

void ScoreNumberObject::step() {
  y -= 0.08 * global::delta_speed;
  alpha -= 0.02 * global::delta_speed;
  if (alpha <= 0) destroy();
}
