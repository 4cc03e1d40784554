#include "world/walls/legacy_exit_solid.h"

#include <gtest/gtest.h>

#include "runtime/dialog.h"
#include "runtime/test_world.h"
#include "world/box.h"
#include "world/walls/walls.h"
#include "world/ways/delta_movement_fix.h"

namespace {

class ExitSolidTest : public TestWorld {
 protected:
  static std::string place(const Instance& instance) { return text_of(instance.x) + " " + text_of(instance.y); }
};

TEST_F(ExitSolidTest, the_way_out_is_short_and_leads_right_first) {
  box<CheckboxObject>(0, 0, 300, 200);
  box<LegacyWallObject>(98, 0, 5, 200);  // three pixels to either side
  Instance& walker = box<Instance>(100, 100, 1, 1);
  legacy_exit_solid(walker);
  EXPECT_EQ(place(walker), "103 100");
  legacy_exit_solid(walker);
  EXPECT_EQ(place(walker), "103 100");

  box<LegacyWallObject>(98, 0, 40, 200);
  const Position end = legacy_exit_solid_position(walker, 110, 100);
  EXPECT_EQ(end.x, 97);
  EXPECT_EQ(place(walker), "97 100");
  EXPECT_EQ(debug::text().find("WARNING"), std::string::npos);
}

TEST_F(ExitSolidTest, bodies_make_way_for_one_another) {
  box<CheckboxObject>(0, 0, 300, 200);
  Instance& standing = box<Instance>(100, 100, 10, 10);
  Instance& walker = box<Instance>(96, 100, 10, 10);
  legacy_exit_solid(walker);
  EXPECT_EQ(place(walker), "96 100");
  legacy_exit_solid(walker, {.body = &standing});
  EXPECT_EQ(place(walker), "90 100");
}

TEST_F(ExitSolidTest, there_is_always_somewhere_to_go) {
  Instance& walker = box<Instance>(100, 100, 1, 1);
  legacy_exit_solid(walker, {.previous = Position{30, 40}});
  EXPECT_EQ(place(walker), "30 40");
  EXPECT_NE(debug::text().find("WARNING! Can't find playable zones for object " + Instance::type().name() +
                               " in position [X:100, Y:100] moving to previous position [X:30, Y:40]."),
            std::string::npos);

  box<CheckboxObject>(80, 80, 10, 10);  // no ray leads there
  legacy_exit_solid(walker);
  EXPECT_EQ(place(walker), "80 80");
  EXPECT_NE(debug::text().find("WARNING! Can't exit solid structure for object " + Instance::type().name() +
                               " in position [X:30, Y:40], jumping to nearest playable zone [X:80, Y:80]."),
            std::string::npos);
}

TEST_F(ExitSolidTest, a_step_through_a_wall_or_too_far_is_taken_back) {
  Instance& walker = box<Instance>(0, 0, 1, 1);
  const auto end_of_step = [&](double from, double to) {
    walker.xprevious = from;
    walker.x = to;
    delta_movement_fix(walker);
    return walker.x();
  };
  EXPECT_EQ(end_of_step(0, 64), 64);
  EXPECT_EQ(end_of_step(0, 64.01), 0);
  box<LegacyWallObject>(30, -10, 1, 20);
  EXPECT_EQ(end_of_step(0, 29), 29);
  EXPECT_EQ(end_of_step(20, 40), 20);
}

}  // namespace
