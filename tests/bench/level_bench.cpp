#include <benchmark/benchmark.h>

#include "core/program/gamecontroller_object.h"
#include "enemies/enemy_object.h"
#include "entities/entity_object.h"
#include "level/level_start.h"
#include "player/player_object.h"
#include "runtime/quiet_machine.h"
#include "runtime/room.h"
#include "world/walls/legacy_wall_object.h"

namespace {

// The largest levels: what the rules, the camera and the choice of what sleeps cost in a frame.
void frame_of_a_large_level(benchmark::State& state) {
  begin_in_empty_room();
  room::resize(6400, 6400);
  create<GamecontrollerObject>(0, 0);
  create<PlayerObject>(3200, 3200);
  for (int i = 0; i < 20000; ++i) create<LegacyWallObject>(i % 142 * 45, i / 142 * 45);
  for (int i = 0; i < 1000; ++i) create<EntityObject>(i % 32 * 200, i / 32 * 200);
  for (int i = 0; i < 500; ++i) create<EnemyObject>(i % 23 * 280, i / 23 * 280).on_alert = i % 5 == 0;
  create_all_basis();
  for (int i = 0; i < 5; ++i) next_frame();
  for (auto _ : state) next_frame();
  state.counters["awake"] = count<Instance>();
  program::finish();
}
BENCHMARK(frame_of_a_large_level)->Unit(benchmark::kMicrosecond);

}  // namespace
