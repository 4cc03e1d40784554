#include "workshop.h"

#include <iostream>
#include <string_view>

namespace {

void make_all(world::Workshop& workshop) {
  using namespace world;
  for (auto shelf : {make_tiles, make_doors, make_lamps, make_pickups, make_glows, make_markers, make_furniture,
                     make_kitchen_and_bath, make_small_things, make_written_things, make_garden, make_machines,
                     make_places, make_particles})
    shelf(workshop);
}

}  // namespace

int main(int argc, char** argv) {
  if (argc == 2 && std::string_view(argv[1]) == "--measure") {
    world::Workshop workshop(std::cout);
    make_all(workshop);
    return 0;
  }
  return kit::make_family(argc, argv, [](kit::Album& album) {
    world::Workshop workshop(album);
    make_all(workshop);
  });
}
