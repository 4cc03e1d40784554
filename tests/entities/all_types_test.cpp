#include <fstream>

#include "runtime/test_world.h"

namespace {

// Where a map names a type that the game lacks, players find a red cross.
TEST_F(TestWorld, map_makers_find_every_entity_that_the_game_lists) {
  std::ifstream types(folder_of_tests() / "assets/manifest/objects.tsv");
  int count = 0;
  for (std::string line; std::getline(types, line);) {
    if (!line.starts_with("ent_")) continue;
    const std::string name = line.substr(0, line.find('\t'));
    EXPECT_TRUE(ObjectType::named(name)) << name;
    ++count;
  }
  EXPECT_GT(count, 50);
}

}  // namespace
