// Draws rooms from their plans: walls, floors, doors and furniture become maps that the Tiled editor opens.
//
//     plan_rooms ASSETS_FOLDER PLAN.txt...
//
// writes ASSETS_FOLDER/rooms/NAME.tmj for every plan, and the tileset of all placeable things, objects.tsj. A level
// that can't be won is refused, and its map stays as it was.
#include <iostream>

#include "map_writer.h"
#include "ways.h"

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
    bool all_can_be_won = true;
    for (int i = 2; i < argument_count; ++i) {
      const Plan plan = read_plan(arguments[i], manifest);
      const std::vector<std::string> missed = out_of_reach(plan, manifest);
      for (const std::string& thing : missed) std::cerr << plan.name << ": nobody gets to " << thing << '\n';
      if (missed.empty())
        write_map(rooms / (plan.name + ".tmj"), plan, manifest, objects);
      else
        all_can_be_won = false;
    }
    return all_can_be_won ? 0 : 1;
  } catch (const std::exception& fault) {
    std::cerr << "plan_rooms: " << fault.what() << '\n';
    return 1;
  }
}
