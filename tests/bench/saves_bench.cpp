#include <benchmark/benchmark.h>

#include "core/saved_games.h"
#include "core/version.h"
#include "entities/data/multiprogrammer_entity.h"
#include "entities/logic/activator_entity.h"
#include "entities/logic/calculator_entity.h"
#include "entities/motion/trigger_object.h"
#include "runtime/json.h"
#include "runtime/quiet_machine.h"
#include "save/room_entities.h"
#include "ui/save_file_preview.h"

namespace {

// A custom map of three thousand entities.
void fill_room() {
  begin_in_empty_room();
  version_initialize();
  const ObjectType* types[] = {&ActivatorEntity::type(), &CalculatorEntity::type(), &TriggerObject::type(),
                               &MultiprogrammerEntity::type()};
  for (int i = 0; i < 3000; ++i) {
    Record values;
    values["e_name"] = "entity_" + std::to_string(i);
    values["e_target"] = "entity_" + std::to_string(i + 1);
    create_with(*types[i % 4], i % 60 * 32, i / 60 * 32, 0, values);
  }
  next_frame();
}

void saving(benchmark::State& state) {
  fill_room();
  for (auto _ : state) benchmark::DoNotOptimize(json::write(game_nsave_room_entities()));
  program::finish();
}
BENCHMARK(saving)->Unit(benchmark::kMillisecond);

void loading(benchmark::State& state) {
  fill_room();
  const std::string text = json::write(game_nsave_room_entities());
  for (auto _ : state) {
    game_nload_room_entities(json::parse(text).value);
    state.PauseTiming();
    next_frame();
    state.ResumeTiming();
  }
  program::finish();
}
BENCHMARK(loading)->Unit(benchmark::kMillisecond);

// The card of a saved game, which is drawn in every frame of a menu.
void showing_a_save(benchmark::State& state) {
  fill_room();
  const std::string path = "save/bench.nsave";
  if (!game_nsave(path)) state.SkipWithError("the save can't be written");
  SaveFilePreview card;
  card.draw(0, 0, path);
  for (auto _ : state) card.draw(0, 0, path);
  program::finish();
}
BENCHMARK(showing_a_save)->Unit(benchmark::kMicrosecond);

}  // namespace
