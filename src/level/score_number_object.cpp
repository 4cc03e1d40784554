#include "level/score_number_object.h"

#include "core/game_time.h"

void ScoreNumberObject::step() {
  y -= 0.08 * frame_units();
  alpha -= 0.02 * frame_units();
  if (alpha <= 0) destroy();
}
