#include <benchmark/benchmark.h>

#include "runtime/quiet_machine.h"
#include "world/box.h"
#include "world/walls/legacy_exit_solid.h"
#include "world/walls/walls.h"

namespace {

// A body in a large level full of walls; `range` is how thick the wall around it is, 0 for one without a way out.
void pushing_out_of_walls(benchmark::State& state) {
  begin_in_empty_room();
  room::resize(4000, 3000);
  for (int i = 0; i < 2000; ++i) box<LegacyWallObject>(i % 50 * 80, i / 50 * 75, 32, 32);
  const double thickness = state.range(0) ? state.range(0) : 8000;
  box<CheckboxObject>(0, 0, 4000, 3000);
  box<LegacyWallObject>(2000 - thickness, 1500 - thickness, 2 * thickness, 2 * thickness);
  Instance& body = box<Instance>(2000, 1500, 16, 16);
  for (auto _ : state) legacy_exit_solid_position(body, 2000, 1500);
  program::finish();
}
BENCHMARK(pushing_out_of_walls)->Arg(16)->Arg(0)->Unit(benchmark::kMicrosecond);

// Players' maps may be a million pixels wide, and whoever stands outside of all zones finds no free place in them.
void stuck_in_a_wide_room(benchmark::State& state) {
  begin_in_empty_room();
  room::resize(1'000'000, 640);
  box<CheckboxObject>(800, 200, 32, 32);
  Instance& body = box<Instance>(300, 250, 16, 16);
  for (auto _ : state) legacy_exit_solid_position(body, 300, 250);
  program::finish();
}
BENCHMARK(stuck_in_a_wide_room)->Unit(benchmark::kMillisecond);

}  // namespace
