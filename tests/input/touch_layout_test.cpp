#include "input/touch_layout.h"

#include <gtest/gtest.h>

#include "runtime/json.h"
#include "runtime/test_world.h"
#include "runtime/window.h"

namespace {

class TouchLayoutTest : public TestWorld {};

TEST_F(TouchLayoutTest, what_is_written_is_read) {
  const struct {
    TouchButtonUserPreferences place, read_back;
  } cases[] = {
      {{10.7, 0, 100}, {10, 0, 100}},
      {{-10.7, 5, 110}, {-11, 5, 110}},
      {{0, 0, 20}, {0, 0, 20}},
  };
  for (const auto& one : cases) {
    TouchLayout layout{.buttons = {{"run_button", one.place}}, .joystick = {-10.5, 4}, .color = 0x123456};
    const TouchLayout read = read_touch_layout(write_touch_layout(layout));
    EXPECT_EQ(read.buttons.at("run_button"), one.read_back);
    EXPECT_EQ(read.joystick.x, -10.5);
    EXPECT_EQ(read.color, 0x123456);
  }
  const json::Result usual = json::parse(write_touch_layout({.buttons = {{"run_button", {}}}}));
  EXPECT_EQ(json::write(usual.value), R"({"buttons":{},"joysticks":{},"all_buttons_color":255})");
}

TEST_F(TouchLayoutTest, layouts_of_strangers_do_no_harm) {
  for (const char* text : {"", "null", "[1]", "{\"buttons\"", R"({"buttons":3,"joysticks":"x","all_buttons_color":"y"})",
                           R"({"buttons":{"run_button":{"x":"1","y":[]},"nothing":{"x":1,"y":1}}})",
                           R"({"all_buttons_color":16777216,"joysticks":{"joystick_movement":{"x":1}}})",
                           R"({"buttons":{"run_button":{"x":5}},"resolution_reference":{"width":0,"height":-1}})"}) {
    const TouchLayout layout = read_touch_layout(text);
    EXPECT_EQ(layout.color, 255) << text;
    EXPECT_EQ(layout.joystick.x, 0) << text;
    for (const auto& [id, place] : layout.buttons) EXPECT_EQ(place, TouchButtonUserPreferences()) << text << id;
  }
  const auto beside_a_scale = read_touch_layout(R"({"buttons":{"run_button":{"x":5,"scale":120}}})");
  EXPECT_EQ(beside_a_scale.buttons.at("run_button"), (TouchButtonUserPreferences{5, 0, 120}));
}

// A button keeps the place on the screen that it had where the copy was made.
TEST_F(TouchLayoutTest, windows_of_other_shapes_shift_the_buttons) {
  const auto shift_from = [](double width, double height, const char* button) {
    const std::string text = std::string(R"({"buttons":{")") + button + R"(":{"x":0,"y":0}},"resolution_reference":)" +
                             "{\"width\":" + text_of(width) + ",\"height\":" + text_of(height) + "}}";
    return read_touch_layout(text).buttons.at(button);
  };
  EXPECT_EQ(shift_from(window::width(), window::height(), "run_button"), TouchButtonUserPreferences());
  const double margin = (2400 / 4.5 - 320) / 2;
  const double own_margin = (window::width() / std::min(window::width() / 320, window::height() / 240) - 320) / 2;
  EXPECT_NEAR(shift_from(2400, 1080, "run_button").x, own_margin - margin, 0.01);
  EXPECT_NEAR(shift_from(2400, 1080, "attack_button").x, margin - own_margin, 0.01);
}

}  // namespace
