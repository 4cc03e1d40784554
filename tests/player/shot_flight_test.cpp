#include <limits>

#include <gtest/gtest.h>

#include "player/legacy_projectile_object.h"
#include "runtime/collision.h"
#include "runtime/test_world.h"
#include "world/box.h"
#include "world/walls/walls.h"

namespace {

constexpr auto wall = box<LegacyWallObject>;

class ShotFlightTest : public TestWorld {
 protected:
  static LegacyProjectileObject& shot(double x, double y, double direction, double speed) {
    return create<LegacyProjectileObject>(x, y, 0, [&](LegacyProjectileObject& made) {
      made.sprite_index = "spr_plasmaball";
      made.obstacles = {&SolidwallObject::type()};
      made.direction = direction;
      made.spd = speed;
    });
  }
};

TEST_F(ShotFlightTest, the_thinnest_wall_stops_the_fastest_shot) {
  LegacyWallObject& thin = wall(60, 0, 1, 200);
  LegacyProjectileObject& fast = shot(20, 50, 0, 200);
  frame();
  EXPECT_TRUE(collision::touches(fast, thin));
  EXPECT_LT(fast.x, 61);
  EXPECT_FALSE(collision::at(fast, fast.previous_x, fast.previous_y, SolidwallObject::type()));
  const double stopped = fast.x;
  frame();
  EXPECT_EQ(fast.x, stopped);

  LegacyProjectileObject& free = shot(100, 50, 0, 20);
  frame();
  EXPECT_EQ(free.x, 110);  // half a unit at sixty frames a second
  for (const double speed : {1e300, std::numeric_limits<double>::infinity()}) {
    LegacyProjectileObject& endless = shot(100, 50, 0, speed);
    frame();
    EXPECT_LE(endless.x, 100 + room::width() + room::height());
  }
}

TEST_F(ShotFlightTest, it_bounces_like_light) {
  // Parts of the round shot's half width and height from its middle.
  const struct {
    const char* where;
    double direction, bounced;
    Box wall;
  } cases[] = {{"a wall to the right", 30, 150, {1.1, -9, 3, 9}},
               {"a floor", 300, 60, {-9, 1.1, 9, 3}},
               {"a corner", 30, 210, {0.8, -9, 9, -0.8}}};
  for (const auto& one : cases) {
    SCOPED_TRACE(one.where);
    LegacyProjectileObject& ball = shot(100, 100, one.direction, 0);
    const double across = ball.box().width() / 2, down = ball.box().height() / 2;
    LegacyWallObject& met = wall(100 + one.wall.left * across, 100 + one.wall.top * down, one.wall.width() * across,
                                 one.wall.height() * down);
    ASSERT_FALSE(collision::touches(ball, met));
    ball.ricochet(met);
    EXPECT_NEAR(ball.direction, one.bounced, 1e-9);
    met.remove();
  }
}

}  // namespace
