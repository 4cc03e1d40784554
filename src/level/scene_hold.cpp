#include "level/scene_hold.h"

#include <utility>

#include "level/globals_level.h"

static int held = 0;

void SceneHold::take() {
  if (!std::exchange(taken_, true)) ++held;
  global::sequence_enabled = true;
}

void SceneHold::give_back() {
  if (!std::exchange(taken_, false)) return;
  global::sequence_enabled = --held > 0;
}

bool SceneHold::taken_by_somebody() { return held > 0; }
