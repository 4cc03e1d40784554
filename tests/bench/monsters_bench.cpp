#include <algorithm>

#include <benchmark/benchmark.h>

#include "console/globals_cheats.h"
#include "core/program/gamecontroller_object.h"
#include "enemies/abel_object.h"
#include "enemies/monster_wandering_object.h"
#include "level/level_start.h"
#include "player/player_object.h"
#include "render/explosion_object.h"
#include "runtime/quiet_machine.h"
#include "runtime/room.h"
#include "world/box.h"
#include "world/walls/walls.h"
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

// People are awake wherever they are: fifty who wander through a furnished house of twelve rooms, a frame.
void a_house_full_of_people(benchmark::State& state) {
  begin_in_empty_room();
  room::resize(1200, 900);
  create<GamecontrollerObject>(0, 0);
  box<CheckboxObject>(16, 16, 1168, 868);
  for (int row = 0; row <= 3; ++row)
    for (int column = 0; column <= 4; ++column) {
      const double x = column * 296, y = row * 292;
      if (column < 4) box<LegacyWallObject>(x, y, 130, 16), box<LegacyWallObject>(x + 178, y, 130, 16);
      if (row < 3) box<LegacyWallObject>(x, y, 16, 130), box<LegacyWallObject>(x, y + 178, 16, 130);
      for (int i = 0; i < 6; ++i) box<CyclerwallObject>(x + 40 + i % 3 * 90, y + 60 + i / 3 * 150, 40, 16);
    }
  for (int i = 0; i < 50; ++i) {
    AbelObject& guest = create<AbelObject>(30 + i % 10 * 118, 100 + i / 10 * 150);
    guest.wandering = true;
    guest.wandering_minwait = 0;
    guest.wandering_maxwait = 30;
    guest.wait_timer = 0;
  }
  for (int i = 0; i < 60; ++i) next_frame();
  for (auto _ : state) next_frame();
  state.counters["alive"] = count<AbelObject>();
  program::finish();
}
BENCHMARK(a_house_full_of_people)->Unit(benchmark::kMillisecond);

}  // namespace
