#include <benchmark/benchmark.h>

#include "core/saved_games.h"
#include "core/version.h"
#include "entities/data/multiprogrammer_entity.h"
#include "entities/logic/activator_entity.h"
#include "entities/logic/calculator_entity.h"
#include "entities/motion/trigger_object.h"
#include "runtime/json.h"
#include "runtime/quiet_machine.h"
#include "runtime/room.h"
#include "save/placed_things.h"
#include "save/room_entities.h"
#include "save/room_instances.h"
#include "ui/save_file_preview.h"
#include "world/walls/walls.h"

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

// The same in a level with 20,000 walls. So many of them have gone since it was made, and as many have come.
void loading_a_level(benchmark::State& state) {
  fill_room();
  const Layer& layer = room::create_layer("plan", 0);
  const auto make_walls = [&] {
    destroy_all<SolidwallObject>();
    next_frame();
    for (int i = 0; i < 20000; ++i) create_on_layer(SolidwallObject::type(), i % 200 * 16, i / 200 * 16, layer);
  };
  make_walls();
  note_placed_things();
  int changes = static_cast<int>(state.range(0));
  for (SolidwallObject& wall : all<SolidwallObject>()) {
    if (changes-- <= 0) break;
    keep_in_saves(create<SolidwallObject>(wall.x + 8, wall.y));
    wall.destroy();
  }
  const std::string text = json::write(Value::list({game_nsave_room_instances(), game_nsave_room_entities()}));
  for (auto _ : state) {
    state.PauseTiming();
    make_walls();
    state.ResumeTiming();
    note_placed_things();
    const Value saved = json::parse(text).value;
    game_nload_room_instances(saved.as_list()->at(0));
    game_nload_room_entities(saved.as_list()->at(1));
  }
  program::finish();
}
BENCHMARK(loading_a_level)->Arg(0)->Arg(500)->Unit(benchmark::kMillisecond);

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
