#include <gtest/gtest.h>
#include <stdlib.h>

#include <filesystem>
#include <fstream>

#include "core/program/game.h"
#include "core/program/gamecontroller_object.h"
#include "custommap/custommap.h"
#include "custommap/globals_custommap.h"
#include "entities/observers.h"
#include "level/globals_level.h"
#include "player/key_object.h"
#include "player/player_object.h"
#include "runtime/files.h"
#include "runtime/quiet_machine.h"
#include "runtime/room.h"

namespace {

class CustommapRoomTest : public testing::Test {
 protected:
  void SetUp() override {
    program::begin(the_game(), quiet_machine(), {"-nologo"});
    while (room::current() != Room("rm_menu_main")) ASSERT_TRUE(next_frame());
    ASSERT_TRUE(files::write("maps/a.tmj", R"({"width": 40, "height": 30, "tilewidth": 16, "tileheight": 16,
      "properties": [{"name": "level_lightmap", "type": "int", "value": 5}, {"name": "fresh", "type": "int", "value": 1}],
      "layers": [{"name": "things", "type": "objectgroup", "objects": [{"type": "obj_key", "x": 10, "y": 10}]}]})"));
  }
  void TearDown() override { program::finish(); }

  static void enter() {
    room::go_to("rm_custommap");
    next_frame();
    ASSERT_EQ(room::current(), Room("rm_custommap"));
  }
};

TEST_F(CustommapRoomTest, the_way_back_from_hell_keeps_settings) {
  global::personal_return = true;
  global::observer_storage = 4;
  globals::set("fresh", 2);
  ASSERT_TRUE(custommap_load("maps/a.tmj"));
  enter();
  EXPECT_EQ(count<KeyObject>(), 1);
  EXPECT_EQ(global::level_lightmap, 0x202020);
  EXPECT_EQ(globals::get("fresh"), Value(2));
  EXPECT_EQ(global::observer_storage & 4, 4);
}

// A saved game may come from a stranger.
TEST_F(CustommapRoomTest, a_saved_games_map_opens_its_folder_only_if_it_is_one) {
  char elsewhere[] = "/tmp/nocthera_map_XXXXXX";
  ASSERT_TRUE(mkdtemp(elsewhere));
  const std::filesystem::path folder = elsewhere;
  std::filesystem::copy(files::resolve("maps/a.tmj", files::Purpose::read), folder / "a.tmj");
  std::ofstream(folder / "secret.txt") << "secret";
  for (const char* no_map : {"none.tmj", "secret.txt"}) {
    global::custommap_name = folder / no_map;
    EXPECT_FALSE(custommap_load_from_anywhere()) << no_map;
    EXPECT_FALSE(files::exists((folder / "secret.txt").string())) << no_map;
  }
  global::custommap_name = folder / "a.tmj";
  EXPECT_TRUE(custommap_load_from_anywhere());
  EXPECT_TRUE(files::exists((folder / "a.tmj").string()));
  EXPECT_FALSE(files::write((folder / "a.tmj").string(), "mine"));
  enter();
  room::go_to("rm_menu_main");
  next_frame();
  EXPECT_FALSE(files::exists((folder / "a.tmj").string()));
  std::filesystem::remove_all(folder);
}

TEST_F(CustommapRoomTest, without_a_map_the_room_is_empty) {
  global::custommap_folder = "maps/";
  enter();
  EXPECT_EQ(count<PlayerObject>(), 1);
  EXPECT_EQ(global::custommap_name, "dev_custommap");
  EXPECT_EQ(global::custommap_folder, "");
}

// The console can remove anything.
TEST_F(CustommapRoomTest, a_lost_controller_is_replaced) {
  ASSERT_TRUE(custommap_load("maps/a.tmj"));
  enter();
  gamecontroller()->destroy();
  ASSERT_TRUE(gamecontroller());
  EXPECT_FALSE(room::layer("things")) << "the map went with it";
  for (int frame = 0; frame < 5; ++frame) EXPECT_TRUE(next_frame());
  room::go_to("rm_menu_main");
  EXPECT_TRUE(next_frame());
}

}  // namespace
