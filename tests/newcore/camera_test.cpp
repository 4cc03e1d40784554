#include "newcore/render/camera.h"

#include <cmath>
#include <numbers>

#include "runtime/room.h"
#include "runtime/test_world.h"
#include "runtime/window.h"

namespace {

class CameraTest : public TestWorld {
 protected:
  void SetUp() override {
    TestWorld::SetUp();
    room::resize(4000, 4000);
    camera.setup();
    camera.set_position(1000, 1000);
  }
  Camera camera{320, 180};
};

TEST_F(CameraTest, the_window_fits_the_display) {
  EXPECT_EQ(window::width(), 1920);
  EXPECT_EQ(window::height(), 1080);
}

TEST_F(CameraTest, eases_toward_what_it_follows) {
  const Position far{2000, 1000}, further{3000, 1000};
  camera.add_following_object(far);
  camera.add_following_object(far);
  EXPECT_EQ(camera.followed_objects.size(), 1u);
  camera.update(1);
  EXPECT_DOUBLE_EQ(camera.x, 1062.5);

  camera.set_position(1000, 1000);
  camera.remove_following_object(far);
  camera.add_following_object(further);
  camera.update(1);
  EXPECT_DOUBLE_EQ(camera.x, 1064);
}

TEST_F(CameraTest, leads_from_the_character_toward_the_aim) {
  const Position character{1000, 1000}, aim{1100, 1000}, far_aim{1400, 1000};
  camera.add_anchor(character);
  camera.add_following_object(aim);
  for (int frame = 0; frame < 600; ++frame) camera.update(1);
  EXPECT_NEAR(camera.x, 1050, 0.1);

  camera.clear_following_objects();
  camera.add_following_object(far_aim);
  for (int frame = 0; frame < 600; ++frame) camera.update(1);
  EXPECT_NEAR(camera.x, 1064, 0.1);
}

TEST_F(CameraTest, zooms_out_to_keep_all_anchors_in_sight) {
  const Position left{1000, 1000}, right{1400, 1000};
  Instance& gone = create(Instance::type(), 0, 0);
  camera.add_anchor(left);
  camera.add_anchor(right);
  camera.add_anchor(gone);
  gone.destroy();
  EXPECT_DOUBLE_EQ(camera.get_required_scale(), 1.65);
  for (int frame = 0; frame < 600; ++frame) camera.update(1);
  EXPECT_NEAR(view::width, 528, 0.01);
  EXPECT_NEAR(view::height, 297, 0.01);

  // A frame of two seconds must not turn the view inside out.
  camera.clear_anchors();
  camera.update(120);
  EXPECT_GE(camera.current_scale, 1);
  EXPECT_LE(camera.current_scale, 2);
}

TEST_F(CameraTest, the_view_stays_in_the_room) {
  camera.set_position(0, 3990);
  EXPECT_EQ(view::x, 0);
  EXPECT_EQ(view::y, 4000 - 180);
  EXPECT_EQ(camera.y, 3990);
  room::resize(100, 100);
  camera.set_position(10, 10);
  EXPECT_EQ(view::x, -110);
  EXPECT_EQ(view::y, -40);
}

TEST_F(CameraTest, rolls_and_sways_back_to_level) {
  camera.damage.get_damage(1);
  EXPECT_EQ(camera.damage.angle, 0);
  camera.damage.get_damage(15);
  EXPECT_EQ(std::abs(camera.damage.angle), 7);
  camera.damage.get_damage(500);
  EXPECT_EQ(std::abs(camera.damage.angle), 90);
  camera.stunned.start(100);
  for (int frame = 0; frame < 50; ++frame) camera.update(1);
  EXPECT_NEAR(std::abs(camera.damage.angle), 40, 1e-9);
  EXPECT_NEAR(camera.stunned.x, 6 * std::cos(std::numbers::pi / 4) / 2, 1e-9);
  EXPECT_NEAR(camera.stunned.y, 3, 1e-9);
  for (int frame = 0; frame < 50; ++frame) camera.update(1);
  EXPECT_FALSE(camera.stunned.enabled);
  EXPECT_EQ(view::angle, 0);
}

}  // namespace
