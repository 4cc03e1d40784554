#include <algorithm>

#include <benchmark/benchmark.h>

#include "console/globals_cheats.h"
#include "core/program/gamecontroller_object.h"
#include "enemies/monster_wandering_object.h"
#include "level/level_start.h"
#include "player/player_object.h"
#include "render/explosion_object.h"
#include "runtime/quiet_machine.h"
#include "runtime/room.h"
#include "world/box.h"
#include "world/walls/cyclerwall_object.h"
#include "world/walls/legacy_wall_object.h"
#include "world/ways/checkbox_object.h"

namespace {

// A hundred monsters chase the player through a furnished hall while an explosion tears up thirty more. What counts is
// the worst frame, also of the first fight, for which the program fetches its memory.
void a_fight_with_a_hundred_monsters(benchmark::State& state) {
  double worst = 0, worst_of_the_first = 0;
  for (auto _ : state) {
    worst = 0;
    begin_in_empty_room();
    room::resize(1200, 900);
    global::cheat_godmode = true;
    create<GamecontrollerObject>(0, 0);
    create<PlayerObject>(600, 450);
    box<CheckboxObject>(16, 16, 1168, 868);
    for (const double y : {0.0, 884.0}) box<LegacyWallObject>(0, y, 1200, 16);
    for (const double x : {0.0, 1184.0}) box<LegacyWallObject>(x, 0, 16, 900);
    for (int i = 0; i < 40; ++i) box<CyclerwallObject>(60 + i % 8 * 145, 60 + i / 8 * 190, 24, 12);
    create_all_basis();
    for (int i = 0; i < 100; ++i)
      create<MonsterWanderingObject>(100 + i % 20 * 50, 110 + i / 20 * 170).on_alert = true;
    for (int i = 0; i < 30; ++i) create<MonsterWanderingObject>(690 + i % 6 * 16, 400 + i / 6 * 20);
    for (int i = 0; i < 400; ++i) {
      if (i == 3) create<ExplosionObject>(730, 440);
      const std::clock_t begin = std::clock();  // not the wall's: other programs don't count
      next_frame();
      const double frame = 1000.0 * static_cast<double>(std::clock() - begin) / CLOCKS_PER_SEC;
      if (i > 2) worst = std::max(worst, frame);
    }
    program::finish();
    if (worst_of_the_first == 0) worst_of_the_first = worst;
  }
  state.counters["worst_frame_ms"] = worst;
  state.counters["of_the_first_fight"] = worst_of_the_first;
}
BENCHMARK(a_fight_with_a_hundred_monsters)->Iterations(3)->Unit(benchmark::kMillisecond);

}  // namespace
