#include "core/program/game.h"

#include <gtest/gtest.h>

#include "core/display.h"
#include "core/preferences.h"
#include "core/program/gamecontroller_object.h"
#include "core/read_only_constants.h"
#include "effects/legacy_particles.h"
#include "runtime/dialog.h"
#include "runtime/files.h"
#include "runtime/quiet_machine.h"
#include "runtime/surface.h"
#include "runtime/variables.h"
#include "runtime/window.h"

namespace {

// The game itself, from its loading room on.
class GameTest : public testing::Test {
 protected:
  void SetUp() override { program::begin(the_game(), quiet_machine(), {}); }
  void TearDown() override { program::finish(); }
};

TEST_F(GameTest, maps_read_constants_that_nobody_changes) {
  const auto read = [](std::string_view key) { return global::read_only_constants.as_record()->get(key); };
  EXPECT_EQ(global::read_only_constants.as_record()->size(), 276u + language::count);
  EXPECT_EQ(read("SCORE_CHEATED").number(), -6666);
  EXPECT_EQ(read("LANGUAGE.NORWEGIAN").number(), 10);
  EXPECT_EQ(read("C_FIRE").number(), 51455);
  EXPECT_EQ(read("GAME_SAVE_FILE_FORMAT").text(), ".nsave");
  EXPECT_EQ(read("PRINTABLE_SYMBOLS").text().find("\\=-λ"), read("PRINTABLE_SYMBOLS").text().rfind('\\'));
  EXPECT_FALSE(read("score_kill").defined());

  globals::set("read_only_constants", 5);
  variables::write(variables::Holder::globals(), "read_only_constants.SCORE_KILL", 5);
  variables::write(variables::Holder::globals(), "read_only_constants.MINE", 5);
  EXPECT_EQ(read("SCORE_KILL").number(), 35);
  EXPECT_FALSE(read("MINE").defined());
}

TEST_F(GameTest, the_picture_keeps_its_size_when_the_window_gives_way) {
  struct {
    double preset, surface_width, window_width, window_height;
  } const cases[] = {{4, 1600, 1280, 960}, {1, 640, 640, 480}, {0, 320, 320, 240}, {25, 320, 320, 240}, {4.5, 320, 320, 240},
                     {24, 8000, 1280, 960}};
  window::set_full_screen(false);
  for (const auto& one : cases) {
    global::config_resolution = one.preset;
    game_set_resolution();
    EXPECT_EQ(application_surface::width(), one.surface_width) << one.preset;
    EXPECT_EQ(window::width(), one.window_width) << one.preset;
    EXPECT_EQ(window::height(), one.window_height) << one.preset;
  }
}

TEST_F(GameTest, particles_live_through_game_time_at_any_frame_rate) {
  for (int frame = 0; frame < 10; ++frame) next_frame();  // a room's first frames count differently
  for (const double frames_per_second : {30.0, 60.0, 120.0}) {
    ParticleLook look;
    look.life_low = look.life_high = 60;
    const ParticleType spark = ParticleType::make(look);
    global::partsystem.emit(0, 0, spark, 1);
    double seconds = 0;
    while (global::partsystem.count() > 0 && seconds < 5) {
      machine::time::advance(1 / frames_per_second);
      program::frame();
      seconds += 1 / frames_per_second;
    }
    EXPECT_NEAR(seconds, 1, 0.05) << frames_per_second;
  }
}

TEST_F(GameTest, the_service_gets_the_picture_that_it_asks_for) {
  next_frame();
  const int number = global::config_screenshot;
  const std::string path = "screenshots/nocthera_scr_" + std::to_string(number) + ".png";
  machine::service::request_screenshot();
  next_frame();
  next_frame();
  EXPECT_TRUE(files::exists(path));
  EXPECT_EQ(global::config_screenshot, number + 1) << "once";
  EXPECT_NE(debug::text().find("Screenshot: " + path), std::string::npos);
}

TEST_F(GameTest, a_second_controller_leaves_no_trace) {
  GamecontrollerObject* const controller = gamecontroller();
  create<GamecontrollerObject>(0, 0);
  EXPECT_EQ(count<GamecontrollerObject>(), 1);
  EXPECT_EQ(gamecontroller(), controller);
}

}  // namespace
