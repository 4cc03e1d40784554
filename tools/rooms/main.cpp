// Draws rooms from their plans: walls, floors, doors and furniture become maps that the Tiled editor opens.
//
//     plan_rooms ASSETS_FOLDER PLAN.txt...
//
// writes ASSETS_FOLDER/rooms/NAME.tmj for every plan, and the tileset of all placeable things, objects.tsj. A plan
// with a fault, a level that can't be won and a lamp without a wall are refused, and their maps stay as they were.
#include <iostream>

#include "hangings.h"
#include "map_writer.h"
#include "ways.h"

namespace {

// False if the plan is refused.
bool draw_room(const std::filesystem::path& plan_file, const std::filesystem::path& rooms, const Manifest& manifest,
               const ObjectTiles& objects) {
  try {
    const Plan plan = read_plan(plan_file, manifest);
    const std::vector<std::string> missed = out_of_reach(plan, manifest), fallen = badly_hung(plan, manifest);
    for (const std::string& thing : missed) std::cerr << plan.name << ": nobody gets to " << thing << '\n';
    for (const std::string& thing : fallen) std::cerr << plan.name << ": " << thing << '\n';
    const bool sound = missed.empty() && fallen.empty();
    if (sound) write_map(rooms / (plan.name + ".tmj"), plan, manifest, objects);
    return sound;
  } catch (const std::exception& fault) {
    std::cerr << plan_file.stem().string() << ": " << fault.what() << '\n';
    return false;
  }
}

}  // namespace

int main(int argument_count, char** arguments) {
  if (argument_count < 2) {
    std::cerr << "usage: plan_rooms ASSETS_FOLDER PLAN.txt...\n";
    return 2;
  }
  try {
    const std::filesystem::path assets = arguments[1], rooms = assets / "rooms";
    const Manifest manifest(assets);
    const ObjectTiles objects(rooms / "objects.tsj", manifest);
    objects.write(rooms / "objects.tsj");
    bool all_drawn = true;
    for (int i = 2; i < argument_count; ++i) all_drawn &= draw_room(arguments[i], rooms, manifest, objects);
    return all_drawn ? 0 : 1;
  } catch (const std::exception& fault) {
    std::cerr << "plan_rooms: " << fault.what() << '\n';
    return 1;
  }
}
