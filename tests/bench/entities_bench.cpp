#include <benchmark/benchmark.h>

#include "entities/logic/activator_entity.h"
#include "entities/motion/movement_entity.h"
#include "entities/motion/node_entity.h"
#include "entities/motion/waypoint_entity.h"
#include "entities/targets.h"
#include "entities/world/interact_entity.h"
#include "player/player_object.h"
#include "runtime/quiet_machine.h"
#include "world/walls/walls.h"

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
  firing.selection.method = 3;
  firing.selection.position = 5;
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

// A thousand things to use and to break, with their pictures, shapes and walls, while the player stands among them.
void awake_things(benchmark::State& state) {
  begin_in_empty_room();
  const char* types[] = {"ent_switch", "ent_button", "ent_breakable", "ent_window", "ent_interact", "ent_portal"};
  for (int i = 0; i < 1000; ++i) {
    Instance& thing = create(*ObjectType::named(types[i % std::size(types)]), i % 40 * 64, i / 40 * 64);
    if (!thing.is<InteractEntity>()) continue;
    thing.set("e_sprite", "spr_Door_Indust");
    thing.set("e_solid_type", 1);
    thing.set("e_shadow", true);
  }
  create<PlayerObject>(32, 32);
  next_frame();
  for (auto _ : state) next_frame();
  program::finish();
}
BENCHMARK(awake_things)->Unit(benchmark::kMicrosecond);

// A hundred go round and round a room of pillars.
void walking_slaves(benchmark::State& state) {
  begin_in_empty_room();
  for (int i = 0; i < 400; ++i) create<LegacyWallObject>(i % 20 * 96, i / 20 * 96);
  for (int i = 0; i < 100; ++i)
    create<NodeEntity>(i % 10 * 96 + 50, i / 10 * 96 + 50, 0, [](NodeEntity& slave) {
      slave.e_name = "slave";
      slave.sprite_index = "spr_dev_cycler";
    });
  const std::pair<double, double> corners[] = {{60, 60}, {1800, 500}, {1500, 1800}, {60, 1500}};
  for (std::size_t i = 0; i < std::size(corners); ++i)
    create<WaypointEntity>(corners[i].first, corners[i].second, 0, [&](WaypointEntity& corner) {
      corner.e_name = "corner " + std::to_string(i);
      corner.e_next = "corner " + std::to_string((i + 1) % std::size(corners));
    });
  create<MovementEntity>(0, 0, 0, [](MovementEntity& movement) {
    movement.e_slave = "slave";
    movement.e_move_target = "corner 0";
    movement.e_move_type = 1;
    movement.e_move_spd = 4;
    movement.e_activated = true;
  });
  next_frame();
  for (auto _ : state) next_frame();
  program::finish();
}
BENCHMARK(walking_slaves)->Unit(benchmark::kMicrosecond);

}  // namespace
