#include "core/world_hold.h"

#include <utility>

#include "core/globals_game.h"

namespace {
int holds = 0;
bool frozen_before = false;  // by a map or a script, before the first took hold
}  // namespace

void WorldHold::take() {
  if (!std::exchange(taken_, true) && holds++ == 0) frozen_before = global::game_freeze;
  global::game_freeze = true;
}

void WorldHold::give_back() {
  if (!std::exchange(taken_, false)) return;
  --holds;
  global::game_freeze = holds > 0 || frozen_before;
}

void thaw() {
  frozen_before = false;
  global::game_freeze = holds > 0;
}
