#include "newcore/character/heights.h"

#include "newcore/character/wall_object.h"
#include "runtime/room.h"
#include "runtime/test_world.h"

namespace {

class HeightsTest : public TestWorld {
 protected:
  void SetUp() override {
    TestWorld::SetUp();
    room::resize(400, 400);
    walker = create<WallLowObject>(100, 100);
    walker->height = 32;
  }
  Ref<WallLowObject> walker;
};

TEST_F(HeightsTest, walkers_meet_what_overlaps_them_in_height) {
  WallObject& wall = create<WallObject>(200, 100);
  const struct {
    double z, height;
    bool meets;
  } cases[] = {{0, 64, true}, {0, 1, true}, {32, 10, false}, {-10, 10, false}, {10, 0, true}, {0, 0, false}, {31, 9, true}};
  for (const auto& [z, height, meets] : cases) {
    wall.z = z;
    wall.height = height;
    EXPECT_EQ(place_meeting_solid_z(*walker, 190, 100), meets) << z << " + " << height;
    EXPECT_TRUE(place_meeting_solid(*walker, 190, 100));
  }
  EXPECT_FALSE(place_meeting_solid(*walker, 184, 100)) << "beside it";
  wall.solid = false;
  EXPECT_FALSE(place_meeting_solid(*walker, 190, 100));
}

TEST_F(HeightsTest, looks_pass_over_low_walls) {
  WallLowObject& low = create<WallLowObject>(150, 100);
  WallObject& high = create<WallObject>(200, 100);
  const Line line{108, 108, 300, 108, &*walker};
  EXPECT_EQ(collision_line_solid(line), &low);
  EXPECT_EQ(collision_line_solid_z(line, 16), &high);
  EXPECT_EQ(collision_line_solid_z(line, 0.5), &low);
  EXPECT_EQ(collision_line_solid_z(line, 0), nullptr);
  EXPECT_EQ(collision_line_solid_z(line, 64), nullptr);
}

TEST_F(HeightsTest, whoever_is_stuck_gets_to_the_nearest_free_floor) {
  const auto expect_at = [&](double x, double y) {
    EXPECT_EQ(walker->x, x);
    EXPECT_EQ(walker->y, y);
  };
  exit_solid(*walker, {.previous = Position{7, 9}});
  expect_at(7, 9);  // no floor anywhere

  MaterialObject& floor = create<MaterialObject>(96, 96);
  floor.image_xscale = 3;
  walker->x = walker->y = 100;
  exit_solid(*walker);
  expect_at(100, 100);
  create<WallObject>(96, 100);
  exit_solid(*walker);
  expect_at(112, 100);

  exit_solid(*walker, {.previous = Position{5, 5}, .limit = 3});
  expect_at(112, 100);
  walker->x = 300;
  exit_solid(*walker, {.previous = Position{5, 5}, .limit = 3});
  expect_at(5, 5);  // the floor is too far away
}

}  // namespace
