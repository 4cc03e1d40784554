#include <gtest/gtest.h>

#include <string>

#include "input/light_bar.h"
#include "input/super_nice_cheat_input.h"
#include "input/touch_color_picker.h"
#include "player/globals_player.h"
#include "runtime/test_world.h"

namespace {

TEST(SuperNiceCheatInput, hears_the_code_at_its_last_value) {
  const struct {
    const char* typed;
    int times;
  } cases[] = {{"xxabac", 1}, {"abacabac", 2}, {"cabac", 1}, {"abc", 0}, {"abxac", 0}, {"abcac", 0}, {"ab|ac", 0}};
  for (const auto& one : cases) {
    int times = 0;
    SuperNiceCheatInput<char> detector({'a', 'b', 'a', 'c'}, [&] { ++times; });
    for (const char key : std::string(one.typed)) {
      if (key == '|')
        detector.clear_user_input();
      else
        detector.input(key);
    }
    EXPECT_EQ(times, one.times) << one.typed;
  }
}

class InputTest : public TestWorld {};

TEST_F(InputTest, the_light_bar_tells_the_health) {
  const struct {
    double health, toxins, sanity;
    Color color;
  } cases[] = {{100, 100, 100, color::hsv(96, 255, 255)},
               {50, 100, 100, color::hsv(48, 255, 255)},
               {0, 0, 0, color::maroon},
               {10, 0, 0, color::green},
               {10, 10, 0, color::navy}};
  for (const auto& one : cases) {
    global::player_health = one.health;
    global::player_toxins = one.toxins;
    global::player_sanity = one.sanity;
    EXPECT_EQ(light_bar_color(), one.color) << one.health;
  }
}

TEST_F(InputTest, the_wheel_of_colours_fades_to_white) {
  EXPECT_EQ(color_of_wheel(0, 0), color::white);
  EXPECT_EQ(color_of_wheel(0, 0.95), color::red);
  EXPECT_FALSE(color_of_wheel(0, 1.01));
  const Color above = *color_of_wheel(90, 100 / (16 * TouchColorPicker::max_scale));
  EXPECT_NEAR(color::red_of(above), 132, 3);
  EXPECT_EQ(color::green_of(above), 255);
  EXPECT_EQ(color::blue_of(above), 0);
}

}  // namespace
