#include "families.h"

int main(int argc, char** argv) {
  return kit::make_family(argc, argv, [](kit::Album& album) {
    figures::draw_player(album);
    figures::draw_people(album);
    figures::draw_monsters(album);
    figures::draw_remains(album);
    figures::draw_weapons(album);
    figures::draw_portraits(album);
    figures::draw_victims(album);
    figures::draw_hazards(album);
    figures::draw_sheets(album);
  });
}
