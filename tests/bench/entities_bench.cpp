#include <benchmark/benchmark.h>

#include "entities/logic/activator_entity.h"
#include "entities/targets.h"
#include "runtime/quiet_machine.h"

namespace {

void fill_room(int entities) {
  begin_in_empty_room();
  for (int i = 0; i < entities; ++i)
    create<ActivatorEntity>(i % 60 * 32, i / 60 * 32, 0, [&](ActivatorEntity& entity) {
      entity.e_name = "entity_" + std::to_string(i);
    });
  next_frame();
}

// What wired maps do in a frame: a hundred target names are looked for among three thousand entities.
void firing_by_name(benchmark::State& state) {
  fill_room(3000);
  EntityObject& firing = create<ActivatorEntity>(0, 0);
  firing.start();
  for (auto _ : state)
    for (int i = 0; i < 100; ++i) entity_target_activation(firing, "entity_" + std::to_string(i * 29));
  program::finish();
}
BENCHMARK(firing_by_name)->Unit(benchmark::kMicrosecond);

void firing_at_the_nearest(benchmark::State& state) {
  fill_room(3000);
  EntityObject& firing = create<ActivatorEntity>(500, 500);
  firing.e_sort_method = 3;
  firing.e_sort_position = 5;
  for (auto _ : state) entity_target_activation(firing, "!Any");
  program::finish();
}
BENCHMARK(firing_at_the_nearest)->Unit(benchmark::kMicrosecond);

// What they cost while nothing happens.
void resting_entities(benchmark::State& state) {
  fill_room(3000);
  for (auto _ : state) next_frame();
  program::finish();
}
BENCHMARK(resting_entities)->Unit(benchmark::kMicrosecond);

}  // namespace
