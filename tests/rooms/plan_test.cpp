#include <gtest/gtest.h>

#include <filesystem>
#include <fstream>

#include "rooms/furniture_bodies.h"
#include "rooms/hangings.h"
#include "rooms/locks.h"
#include "rooms/map_writer.h"
#include "rooms/object_tiles.h"
#include "rooms/plan.h"
#include "rooms/ways.h"
#include "runtime/quiet_machine.h"

namespace {

class PlanTest : public testing::Test {
 protected:
  Plan plan(const std::string& text) {
    const std::filesystem::path file = std::filesystem::path(testing::TempDir()) / "rm_plan_test.txt";
    std::ofstream(file) << text;
    return read_plan(file, manifest_);
  }
  std::vector<std::string> missed(const std::string& text) { return out_of_reach(plan(text), manifest_); }

  Manifest manifest_{folder_of_tests() / "assets"};
};

const std::string two_rooms = R"(ground . earth stone
ground ~ earth stone water
drawing 0 0
############
#..k~~~~x..#
#...~~~~...#
###D########
#@.........#
############
end
at @
obj_Player 0 0
at k
obj_key_brass 0 0
)";

}  // namespace

TEST_F(PlanTest, DrawingsBecomeGroundAndMarksPlaces) {
  const Plan drawn = plan(two_rooms + "at x\nobj_item_plant 10 0\n");
  EXPECT_EQ(drawn.columns, 24);
  EXPECT_EQ(drawn.rows, 24);
  EXPECT_TRUE(drawn.is_low(8, 4) && !drawn.is_low(7, 4));
  EXPECT_TRUE(drawn.is_floor(6, 12) && !drawn.is_floor(5, 12)) << "a mark opens the wall that it lies in";
  EXPECT_EQ(drawn.things.at(1).x, 7 * cell) << "things lie in the middle of their mark";
  EXPECT_EQ(drawn.things.at(1).y, 6 * cell + 12) << "where pickups are seen above their place";
}

TEST_F(PlanTest, TreesStandOnTheirTrunk) {
  const std::optional<Thing> foot = wall_under({.type = "obj_cycler_treeScaryA", .x = 100, .y = 200}, manifest_);
  ASSERT_TRUE(foot);
  EXPECT_EQ(foot->x + *foot->width / 2, 100) << "however far its boughs reach to one side";
  EXPECT_EQ(foot->y + *foot->height, 200);
  EXPECT_LE(*foot->width, 16);
}

TEST_F(PlanTest, RaggedGroundKeepsItsWaysAndMarks) {
  std::string text = two_rooms;
  text.replace(text.find("drawing 0 0"), 11, "drawing 0 0 ragged");
  const Plan drawn = plan(text);
  EXPECT_TRUE(drawn.is_floor(6, 4) && drawn.is_floor(6, 12) && drawn.is_floor(2, 16));
  EXPECT_EQ(missed(text).size(), 0);
}

TEST_F(PlanTest, GroupsFillInWhatThePlacingLineSays) {
  const Plan drawn = plan(two_rooms + R"(group lamp name color=red
obj_item_plant 8 0
ent_light 0 0 e_name={name}
  e_light_color={color}
end
at x
lamp 10 0 "first lamp"
lamp 10 0 second color=blue
container stage 0 0 e_target=next
lamp 0 0 third
end
)");
  ASSERT_EQ(drawn.things.size(), 7);
  EXPECT_EQ(*drawn.things[3].property("e_name"), "first lamp");
  EXPECT_EQ(*drawn.things[3].property("e_light_color"), "2109695") << "blue comes first";
  EXPECT_EQ(*drawn.things[5].property("e_name"), "second");
  EXPECT_EQ(drawn.things[6].content.size(), 2) << "a container keeps its things to itself";
}

TEST_F(PlanTest, LevelsThatCannotBeWonAreNoticed) {
  const std::string door = "at D\ndoor spr_Door_Wood1 ", lake = "at x\nobj_changelevel 0 0 16 16\n";
  EXPECT_EQ(missed(two_rooms + door + "\n").size(), 0);
  EXPECT_EQ(missed(two_rooms + door + "steel\n").size(), 1) << "a key behind a door that nobody can open";
  EXPECT_EQ(missed(two_rooms + door + "brass e_sound=sound_doorOpen4\n").size(), 1) << "a key behind its own door";
  EXPECT_EQ(missed(two_rooms + lake).size(), 1) << "an exit beyond the water";
  EXPECT_EQ(missed("flying\n" + two_rooms + lake).size(), 0);
  EXPECT_EQ(missed(two_rooms + lake + "at @\nobj_item_teleport 64 0\n").size(), 0) << "the teleport crosses water";
  EXPECT_THROW(plan("room a 1 1 4 4 earth stone\n"), std::runtime_error);
}

TEST_F(PlanTest, WhatHangsNeedsAWallBehindIt) {
  const auto fallen = [&](const std::string& thing) {
    return badly_hung(plan(two_rooms + "at D\ndoor spr_Door_Wood1\nat @\n" + thing + '\n'), manifest_).size();
  };
  EXPECT_EQ(fallen("obj_illusionary_lampWhiteF 0 -56"), 0);
  EXPECT_EQ(fallen("obj_illusionary_lampWhiteF 0 0"), 1) << "in the middle of the room";
  EXPECT_EQ(fallen("obj_illusionary_lampWhiteF 64 -56"), 1) << "on the door";
  EXPECT_EQ(fallen("obj_illusionary_torchSmallF 0 -60"), 1) << "out of reach";
  EXPECT_EQ(fallen("obj_illusionary_torchSmallF 0 -52"), 0);
  EXPECT_EQ(fallen("obj_illusionary_candle 0 0"), 0) << "a candle stands anywhere";
  EXPECT_EQ(fallen("obj_illusionary_candle 64 -50"), 1) << "but in no doorway";
}

TEST_F(PlanTest, TheMapKnowsWhatLiesBehindWhichDoor) {
  const std::string doors = "at @\nobj_key_steel 20 0\nat D\ndoor spr_Door_Wood1 steel\n";
  const Plan drawn = plan("map 2\n" + two_rooms + doors);
  const std::vector<int> behind = last_doors(drawn, manifest_);
  const auto at = [&](int x, int y) { return behind[std::size_t(y * drawn.columns + x)]; };
  EXPECT_EQ(at(4, 17), 0);
  EXPECT_EQ(at(4, 6), key_number("steel"));
  EXPECT_EQ(at(16, 6), key_number("steel")) << "also beyond the water";
  ASSERT_TRUE(drawn.map);
  EXPECT_EQ(drawn.map->page, 2);
  EXPECT_EQ(drawn.map->place.width, drawn.map->place.height) << "a square level stays one on the paper";
}

// Rooms that are edited by hand name things by their number.
TEST_F(PlanTest, ATypeKeepsItsTileForEver) {
  const std::filesystem::path file = std::filesystem::path(testing::TempDir()) / "objects_test.tsj";
  std::ofstream(file) << R"({"tiles":[{"id":7,"type":"obj_key_steel","image":"spr_of_old.png"}]})";
  const ObjectTiles first(file, manifest_);
  first.write(file);
  const int box = first.tile("obj_cycler_boxA", "spr_cycler_boxA");
  manifest_.sprite_of_type["obj_aaa_new"] = "spr_key";
  const ObjectTiles second(file, manifest_);
  EXPECT_EQ(second.tile("obj_key_steel", "spr_key"), 7) << "with a new picture, too";
  EXPECT_EQ(second.tile("obj_cycler_boxA", "spr_cycler_boxA"), box);
  EXPECT_GT(second.tile("obj_aaa_new", "spr_key"), box);
}

TEST_F(PlanTest, AFaultInAPlanLeavesTheRoomAsItWas) {
  const std::filesystem::path room = std::filesystem::path(testing::TempDir()) / "rm_good.tmj";
  std::ofstream(room) << "good";
  Plan faulty = plan(two_rooms);
  faulty.things.push_back({.type = "obj_key_steel", .picture = "spr_cycler_boxA"});
  EXPECT_THROW(write_map(room, faulty, manifest_, ObjectTiles("none.tsj", manifest_)), std::runtime_error);
  std::string content;
  std::ifstream(room) >> content;
  EXPECT_EQ(content, "good");
  EXPECT_FALSE(exists(std::filesystem::path(room.string() + ".new")));
}
