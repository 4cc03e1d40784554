#include <benchmark/benchmark.h>

#include "core/program/game.h"
#include "custommap/prefaber_entity.h"
#include "custommap/tiled_dump.h"
#include "entities/data/multiprogrammer_entity.h"
#include "entities/logic/activator_entity.h"
#include "entities/logic/calculator_entity.h"
#include "entities/motion/trigger_object.h"
#include "runtime/quiet_machine.h"
#include "runtime/room.h"

namespace {

void enter_hall() {
  program::begin(the_game(), quiet_machine(), {"-nologo"});
  machine::time::set_date({2026, 3, 2, 12, 0, 0, 0});  // at Christmas a snowman may end the run
  while (room::current() != Room("rm_menu_main")) next_frame();
  room::go_to("rm_entitytest");
  for (int frame = 0; frame < 10; ++frame) next_frame();
}

void place(int things, int columns) {
  const ObjectType* types[] = {&ActivatorEntity::type(), &CalculatorEntity::type(), &TriggerObject::type(),
                               &MultiprogrammerEntity::type()};
  for (int i = 0; i < things; ++i) create(*types[i % 4], i % columns * 8, i / columns * 8);
}

// A room of three thousand entities becomes the text of a map.
void room_as_map(benchmark::State& state) {
  enter_hall();
  place(3000, 60);
  for (auto _ : state) benchmark::DoNotOptimize(gm_to_tiled_dump({.with_globals = true}));
  program::finish();
}
BENCHMARK(room_as_map)->Unit(benchmark::kMillisecond);

// A hundred things from a file that the level has read before.
void placing_a_prefab(benchmark::State& state) {
  enter_hall();
  auto& prefaber = create<PrefaberEntity>(0, 0);
  prefaber.image_xscale = prefaber.image_yscale = 10;
  prefaber.e_pref_file = "!prefab_bench";
  prefaber.e_pref_mode = prefaber_mode::save_file;
  place(100, 10);
  prefaber.entity_activate();
  prefaber.e_pref_mode = prefaber_mode::load_file;
  prefaber.entity_activate();
  for (auto _ : state) {
    prefaber.entity_activate();
    state.PauseTiming();
    for (EntityObject& entity : all<EntityObject>())
      if (&entity != &prefaber) entity.destroy();
    next_frame();
    state.ResumeTiming();
  }
  program::finish();
}
BENCHMARK(placing_a_prefab)->Unit(benchmark::kMicrosecond);

// A frame with none and with 200 prefabers that wait for the player.
void waiting_prefabers(benchmark::State& state) {
  enter_hall();
  for (int i = 0; i < state.range(0); ++i)
    create<PrefaberEntity>(i * 100, -10000, 0, [](PrefaberEntity& prefaber) {
      prefaber.e_pref_mode_switching_on_distance = 200;
      prefaber.e_pref_activate_on_mode_switching = true;
      prefaber.e_pref_mode = prefaber_mode::save_storage;
    });
  next_frame();
  for (auto _ : state) next_frame();
  program::finish();
}
BENCHMARK(waiting_prefabers)->Arg(0)->Arg(200)->Unit(benchmark::kMicrosecond);

}  // namespace
