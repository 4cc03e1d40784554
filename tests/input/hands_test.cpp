#include "input/hands.h"

#include <gtest/gtest.h>

#include "core/device_in_hand.h"
#include "input/globals_gamepad.h"
#include "runtime/input/devices.h"
#include "runtime/keyboard.h"
#include "runtime/machine.h"
#include "runtime/pointer.h"
#include "runtime/test_world.h"

namespace {

namespace hand = machine::input;

class HandsTest : public TestWorld {
 protected:
  void SetUp() override {
    TestWorld::SetUp();
    hand::pad_found(0, "a pad");
    pad_.gamepad_id = 0;
  }
  Device after(void (*input)(), int frames = 1) {
    input();
    for (; frames > 0; --frames) {
      input_devices::begin_frame();
      hands_.update(pad_);
    }
    return device_in_hand();
  }
  static void tap() {
    hand::finger(0, true, 10, 10);
    hand::finger(0, false, 10, 10);
  }

  InputGamepad pad_;
  Hands hands_;
};

TEST_F(HandsTest, hold_what_the_player_used_last) {
  EXPECT_EQ(device_in_hand(), Device::keyboard_and_mouse);
  EXPECT_EQ(after(tap, 60), Device::fingers);
  EXPECT_EQ(after([] { hand::key('W', true); }), Device::keyboard_and_mouse);
  EXPECT_EQ(after([] { hand::pad_axis(0, gamepad::left_x, 0.8); }), Device::gamepad) << "although a key is held";
  EXPECT_EQ(after([] { hand::mouse_move(50, 50); }), Device::keyboard_and_mouse);
  EXPECT_EQ(after([] {}, 5), Device::keyboard_and_mouse) << "a stick that leans is not in use";
  EXPECT_EQ(after([] { hand::pad_button(0, gamepad::face1, true); }), Device::gamepad);
  EXPECT_EQ(after([] { hand::mouse_button(mouse::wheel_up, true); }), Device::keyboard_and_mouse);
}

TEST_F(HandsTest, know_the_click_that_the_system_makes_of_a_tap) {
  after(tap);
  EXPECT_EQ(after([] {
              hand::mouse_move(10, 10);
              hand::mouse_button(mouse::left, true);
            }, 3), Device::fingers);
  after([] { hand::mouse_button(mouse::left, false); }, 60);
  EXPECT_EQ(after([] { hand::mouse_button(mouse::left, true); }), Device::keyboard_and_mouse);
}

TEST_F(HandsTest, leave_a_gamepad_alone_that_a_map_reads_itself) {
  global::ignore_gamepad = true;
  EXPECT_EQ(after([] { hand::pad_button(0, gamepad::face1, true); }), Device::keyboard_and_mouse);
}

}  // namespace
