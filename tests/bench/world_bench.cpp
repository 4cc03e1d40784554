#include <benchmark/benchmark.h>

#include "runtime/instances.h"
#include "runtime/quiet_machine.h"
#include "runtime/room.h"

namespace {

class BenchWall : public Instance {
  OBJECT(BenchWall, "obj_bench_wall", Instance)
  VARIABLE(double, hardness, 1)
  BenchWall() {
    sprite_index = "spr_whitepixel";
    image_xscale = image_yscale = 32;
    image_speed = 0;
  }
};

class BenchWalker : public Instance {
  OBJECT(BenchWalker, "obj_bench_walker", Instance)
  BenchWalker() {
    sprite_index = "spr_whitepixel";
    image_xscale = image_yscale = 16;
    image_speed = 0;
  }
  void step() override {
    x += offset_x;
    y += offset_y;
  }
  double offset_x = 1, offset_y = 0.5;
  COLLISION("obj_bench_wall", bounce) {
    offset_x = x < other.x ? -1 : 1;
    offset_y = y < other.y ? -0.5 : 0.5;
  }
};

void begin() {
  begin_in_empty_room();
  room::resize(4000, 4000);
}

// What a level does in every frame: all off, those round the view on.
void switching_a_level(benchmark::State& state) {
  begin();
  for (int i = 0; i < 5000; ++i) create<BenchWall>(i % 70 * 57, i / 70 * 57);
  for (auto _ : state) {
    switch_off_all();
    switch_on(Box{1000, 1000, 1520, 1520});
  }
  state.counters["awake"] = count<BenchWall>();
  program::finish();
}
BENCHMARK(switching_a_level)->Unit(benchmark::kMicrosecond);

void walkers_among_walls(benchmark::State& state) {
  begin();
  for (int i = 0; i < 2000; ++i) create<BenchWall>(i % 45 * 88, i / 45 * 88);
  for (int i = 0; i < 1000; ++i) create<BenchWalker>(40 + i % 32 * 120, 40 + i / 32 * 120);
  for (auto _ : state) next_frame();
  program::finish();
}
BENCHMARK(walkers_among_walls)->Unit(benchmark::kMillisecond);

void reading_a_variable_by_name(benchmark::State& state) {
  begin();
  const Instance& wall = create<BenchWall>(0, 0);
  for (auto _ : state)
    for (int i = 0; i < 100000; ++i) benchmark::DoNotOptimize(wall.get("hardness"));
  program::finish();
}
BENCHMARK(reading_a_variable_by_name)->Unit(benchmark::kMillisecond);

}  // namespace
