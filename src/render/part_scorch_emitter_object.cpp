#include "render/part_scorch_emitter_object.h"

#include "core/game_time.h"
#include "core/globals_game.h"
#include "render/part_scorch_object.h"
#include "runtime/numbers.h"

void PartScorchEmitterObject::step() {
  if (global::game_freeze) return;
  const PartScorchObject* flame = nearest<PartScorchObject>(x, y);
  if (!flame || distance_between(x, y, flame->x, flame->y) >= 3) create<PartScorchObject>(x, y, 0);
  timer += frame_units();
  if (timer > 15) destroy();
}
