#include <benchmark/benchmark.h>

#include "core/program/game.h"
#include "custommap/custommap.h"
#include "runtime/files.h"
#include "runtime/instances.h"
#include "runtime/quiet_machine.h"
#include "runtime/room.h"
#include "runtime/sprites.h"

namespace {

constexpr int side = 400;  // cells

// Full tile layers and things of many kinds.
std::string large_map(int tile_layers, int things) {
  const Sprite floor = "spr_tiles_floor_wood";
  const int width = int(sprites::width(floor)), height = int(sprites::height(floor));
  const int tiles = (width / 16) * (height / 16);
  std::string map = R"({"width": 400, "height": 400, "tilewidth": 16, "tileheight": 16, "tilesets": [{"firstgid": 1,
    "image": "../sprites/spr_tiles_floor_wood.png", "tilewidth": 16, "tileheight": 16, "imagewidth": )" +
                    std::to_string(width) + ", \"imageheight\": " + std::to_string(height) + "}], \"layers\": [";
  for (int layer = 0; layer < tile_layers; ++layer) {
    map += R"({"name": "floor", "type": "tilelayer", "data": [1)";
    for (int cell = 1; cell < side * side; ++cell) map += "," + std::to_string(cell * 7 % tiles + 1);
    map += "]},";
  }
  map += R"({"name": "things", "type": "objectgroup", "objects": [{"type": "obj_Player", "x": 3200, "y": 3200})";
  const char* types[] = {"obj_legacy_wall", "obj_key", "ent_activator", "obj_interact"};
  for (int thing = 1; thing < things; ++thing)
    map += ",{\"type\": \"" + std::string(types[thing % 4]) + "\", \"x\": " + std::to_string(thing % 100 * 64) +
           ", \"y\": " + std::to_string(thing / 100 * 64) +
           R"(, "width": 32, "height": 32, "properties": [{"name": "e_name", "type": "string", "value": "one of many"}]})";
  return map + "]}]}";
}

void begin(machine::Screen screen, int tile_layers, int things) {
  machine::Start machine = quiet_machine();
  machine.screen = screen;
  program::begin(the_game(), machine, {"-nologo"});
  while (room::current() != Room("rm_menu_main")) next_frame();
  if (!files::write("maps/large.tmj", large_map(tile_layers, things))) std::abort();
}

void enter() {
  if (!custommap_load("maps/large.tmj")) std::abort();
  room::go_to("rm_custommap");
  next_frame();
}

// From the choice in the menu to the first frame.
void open_large_map(benchmark::State& state) {
  begin(machine::Screen::offscreen, 3, 10000);
  for (auto _ : state) {
    enter();
    next_frame();
  }
  program::finish();
}
BENCHMARK(open_large_map)->Unit(benchmark::kMillisecond);

// A frame with none, one and three full tile layers, without the filling of pixels.
void frame_of_tile_layers(benchmark::State& state) {
  begin(machine::Screen::none, int(state.range(0)), 1);
  enter();
  for (int frame = 0; frame < 10; ++frame) next_frame();
  for (auto _ : state) next_frame();
  program::finish();
}
BENCHMARK(frame_of_tile_layers)->Arg(0)->Arg(1)->Arg(3)->Unit(benchmark::kMicrosecond);

}  // namespace
