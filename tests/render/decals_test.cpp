#include <gtest/gtest.h>

#include "render/dev_controller_bot_object.h"
#include "runtime/quiet_machine.h"
#include "runtime/room.h"
#include "world/walls/walls.h"
#include "world/ways/checkbox_object.h"

// Blood stays on the floor where one can walk, and neither on walls nor in the void around the level.
TEST(Decals, LieOnWalkableFloorOnly) {
  machine::Start machine = quiet_machine();
  machine.screen = machine::Screen::offscreen;
  machine.data_folder = std::filesystem::read_symlink("/proc/self/exe").parent_path() / "test_assets";
  program::begin({.title = "test", .first_room = "rm_empty", .before_first_room = {}}, machine, {});

  view::x = view::y = view::angle = 0;
  view::width = 320;
  view::height = 240;

  const auto place = [](Instance& box, double x, double y) {  // 64 pixels a side
    box.x = x;
    box.y = y;
    box.image_xscale = 64 / box.sprite_width();
    box.image_yscale = 64 / box.sprite_height();
    box.visible = false;
  };
  place(create<CheckboxObject>(0, 0), 0, 0);
  place(create<CheckboxObject>(0, 0), 64, 0);
  place(create<LegacyWallObject>(0, 0), 64, 0);
  create<DevControllerBotObject>(0, 0, 0);
  create<DevControllerBotObject>(0, 0, 0);  // a second painter gives way
  EXPECT_EQ(count<DevControllerBotObject>(), 1);

  const auto painted = [](double x, double y) {
    const auto seen = machine::picture::pixel(x, y);
    return seen.red + seen.green + seen.blue > 0;
  };
  const auto stamp = [](double x) { legacy_add_decal("spr_light_point", 0, x, 32, 0.05, 0.05); };
  for (double x : {32.0, 96.0, 160.0}) stamp(x);
  next_frame();
  EXPECT_TRUE(painted(32, 32));
  EXPECT_FALSE(painted(96, 32)) << "on a wall";
  EXPECT_FALSE(painted(160, 32)) << "outside all zones";

  first<DevControllerBotObject>()->clear_decals();
  next_frame();
  EXPECT_FALSE(painted(32, 32));
  stamp(32);
  next_frame();
  EXPECT_TRUE(painted(32, 32));
  program::finish();
}
