#include <vector>

#include <benchmark/benchmark.h>

#include "core/fonts.h"
#include "core/program/game.h"
#include "core/program/gamecontroller_object.h"
#include "enemies/enemy_object.h"
#include "entities/entity_object.h"
#include "level/controller_object.h"
#include "level/developer_pages.h"
#include "level/level_start.h"
#include "player/globals_inventory.h"
#include "player/player_object.h"
#include "runtime/quiet_machine.h"
#include "runtime/room.h"
#include "world/walls/walls.h"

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

// A view full of things: furniture, or what burns, moans, turns and can be used, with the player among it.
void a_view_of_props(benchmark::State& state, std::vector<const char*> kinds) {
  begin_in_empty_room();
  room::resize(640, 480);
  create<GamecontrollerObject>(0, 0);
  create<PlayerObject>(320, 240);
  for (int i = 0; i < 200; ++i) {
    const char* kind = kinds[static_cast<std::size_t>(i) % kinds.size()];
    create(*ObjectType::named(kind), 170 + i % 20 * 16, 130 + i / 20 * 24);
  }
  create_all_basis();
  for (int i = 0; i < 5; ++i) next_frame();
  for (auto _ : state) next_frame();
  state.counters["awake"] = count<Instance>();
  program::finish();
}
BENCHMARK_CAPTURE(a_view_of_props, furniture, {"obj_cycler_sideboard", "obj_cycler_bed1"})->Unit(benchmark::kMicrosecond);
BENCHMARK_CAPTURE(a_view_of_props, that_do_something,
                  {"obj_interact_chainCorpse1", "obj_interact_chainGestas", "obj_interact_cursedClaudia",
                   "obj_interact_hangedClaudia", "obj_interact_explosives", "obj_interact_frog", "obj_interact_indust1",
                   "obj_interact_indust5", "obj_interact_pillar", "obj_interact_wood", "obj_interact_steamWall",
                   "obj_interact_fireplace", "obj_interact_fishSuperMansion", "obj_interact_fridge",
                   "obj_interact_toilet", "obj_interact_washbasin", "obj_interact_plita", "obj_portalIn",
                   "obj_piston_04", "obj_propeller_01", "obj_gear"})
    ->Unit(benchmark::kMicrosecond);

// What developers see over 5,000 things that are awake, a fifth of them in view: the places and the numbers of all.
void developer_page_in_room(benchmark::State& state) {
  begin_in_empty_room();
  make_fonts();
  for (int i = 0; i < 5000; ++i) {
    const char* kinds[] = {"obj_cycler_bed1", "obj_interact_wood", "obj_key", "obj_monster_wandering"};
    create(*ObjectType::named(kinds[i % 4]), i % 100 * 10 - 340, i / 100 * 16 - 280);
  }
  global::dev_level = static_cast<int>(state.range(0));
  for (auto _ : state) draw_developer_page_in_room();
  global::dev_level = 0;
  program::finish();
}
BENCHMARK(developer_page_in_room)->Arg(6)->Arg(9)->Unit(benchmark::kMillisecond);

// The open paper map with all its layers.
void paper_map(benchmark::State& state) {
  machine::Start machine = quiet_machine();
  machine.screen = machine::Screen::offscreen;
  program::begin(the_game(), machine, {"-nologo"});
  while (room::current() != Room("rm_menu_main")) next_frame();
  room::go_to("rm_level_intro");
  for (int i = 0; i < 10; ++i) next_frame();
  LevelMap& map = first<ControllerObject>()->map;
  map.enabled = true;
  global::inventory_map_score = 4;
  map.draw();  // reads its pictures
  for (auto _ : state) map.draw();
  program::finish();
}
BENCHMARK(paper_map)->Unit(benchmark::kMicrosecond);

}  // namespace
