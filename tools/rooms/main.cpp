// Draws rooms from their plans: walls, floors, doors and furniture become maps that the Tiled editor opens.
//
//     plan_rooms ASSETS_FOLDER PLAN.txt...
//
// writes ASSETS_FOLDER/rooms/NAME.tmj for every plan, and the tileset of all placeable things, objects.tsj.
#include <iostream>

#include "map_writer.h"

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
    for (int i = 2; i < argument_count; ++i) {
      const Plan plan = read_plan(arguments[i], manifest);
      write_map(rooms / (plan.name + ".tmj"), plan, manifest, objects);
    }
    return 0;
  } catch (const std::exception& fault) {
    std::cerr << "plan_rooms: " << fault.what() << '\n';
    return 1;
  }
}
