#include <gtest/gtest.h>
#include <signal.h>
#include <sys/resource.h>
#include <unistd.h>

#include <cstdlib>
#include <filesystem>

#include "core/clipboard.h"
#include "core/preferences.h"
#include "core/program/game.h"
#include "input/touch_layout.h"
#include "runtime/files.h"
#include "runtime/json.h"
#include "runtime/quiet_machine.h"
#include "ui/menu_object.h"

namespace {

// The main menu shows the editor. The window is 4 by 3, so that places are those of the GUI.
class TouchLayoutEditor : public testing::Test {
 protected:
  void SetUp() override {
    begin();
    open();
  }
  void TearDown() override {
    program::finish();
    std::filesystem::remove_all(folder);
  }

  void begin() {
    machine::Start machine = quiet_machine();
    machine.save_folder = folder;
    machine.display_width = machine.window_width = 1280;
    machine.display_height = machine.window_height = 960;
    if (pictures) machine.screen = machine::Screen::offscreen;
    program::begin(the_game(), machine, {"-nologo"});
    while (!first<MenuObject>()) next_frame();
  }

  void open() {
    MenuObject& menu = *first<MenuObject>();
    auto& page = menu.state[MenuPage::options_touch_preferences];
    if (!page) page = std::make_unique<LegacyMenuState>(menu);
    menu.state_machine.set_state(page.get(), false, true);
    next_frame();
  }
  bool is_open() { return first<MenuObject>()->shows(MenuPage::options_touch_preferences); }

  void move(double x, double y) {
    machine::input::finger(0, true, x, y);
    next_frame();
  }
  void lift() {
    machine::input::finger(0, false, 0, 0);
    next_frame();
  }
  void tap(double x, double y) {
    move(x, y);
    lift();
  }
  void drag(double x, double y, double across, double down) {
    move(x, y);
    move(x + across, y + down);
    lift();
  }
  void take_picture(const char* name) {
    if (pictures) machine::picture::save_window(std::string(pictures) + "/" + name);
  }
  static std::string saved() { return files::read_text(touch_layout_path).value_or(""); }

  static constexpr Position save = {120, 120}, reset = {160, 120}, discard = {200, 120}, joystick_lock = {120, 80},
                            copy = {127, 150}, paste = {154, 150}, larger = {89, 73}, smaller = {89, 98},
                            wheel = {200, 80};
  void tap(Position place) { tap(place.x, place.y); }

  const std::string folder =
      (std::filesystem::temp_directory_path() / ("touch_layout_editor_" + std::to_string(getpid()))).string();
  const char* pictures = std::getenv("PICTURES");  // a folder, for those who want to see it
};

constexpr const char* usual = R"({"buttons":{},"joysticks":{},"all_buttons_color":255})";

TEST_F(TouchLayoutEditor, saves_what_was_dragged_and_resized) {
  tap(save);
  EXPECT_FALSE(is_open());
  EXPECT_EQ(saved(), usual);

  open();
  drag(24, 144, 20, -10);
  tap(larger);
  take_picture("editor.png");
  tap(save);
  EXPECT_EQ(read_touch_layout(saved()).buttons.at("run_button"), (TouchButtonUserPreferences{20, -10, 110}));

  const std::string before = saved();
  open();
  drag(44, 134, 30, 30);
  for (int i = 0; i < 12; ++i) tap(smaller);
  tap(discard);
  EXPECT_FALSE(is_open());
  EXPECT_EQ(saved(), before);

  open();
  drag(44, 134, 10, 0);
  for (int i = 0; i < 12; ++i) tap(smaller);
  tap(save);
  EXPECT_EQ(read_touch_layout(saved()).buttons.at("run_button"), (TouchButtonUserPreferences{30, -10, 20}));
}

TEST_F(TouchLayoutEditor, keeps_the_stick_to_the_left_hand) {
  tap(joystick_lock);
  EXPECT_TRUE(global::config_mobile_joystic_locked);
  drag(80, 170, 120, -20);
  tap(larger);
  tap(save);
  const TouchLayout layout = read_touch_layout(saved());
  EXPECT_EQ(layout.joystick.x, 127 - 70);
  EXPECT_EQ(layout.joystick.y, 150 - 160);

  open();
  tap(joystick_lock);
  EXPECT_FALSE(global::config_mobile_joystic_locked);
  tap(discard);
  EXPECT_TRUE(global::config_mobile_joystic_locked);
  config_load();
  EXPECT_TRUE(global::config_mobile_joystic_locked);
}

TEST_F(TouchLayoutEditor, colours_all_controls_under_the_finger) {
  move(wheel.x, wheel.y);
  lift();
  for (int i = 0; i < 16; ++i) next_frame();
  move(160, 20);
  const Color chosen = TouchButton::user_color_of_all_buttons;
  EXPECT_NEAR(color::red_of(chosen), 132, 3);
  EXPECT_EQ(color::green_of(chosen), 255);
  take_picture("wheel.png");
  lift();
  tap(save);
  EXPECT_EQ(read_touch_layout(saved()).color, chosen);

  open();
  tap(reset);
  EXPECT_EQ(TouchButton::user_color_of_all_buttons, color::red);
  tap(discard);
  EXPECT_EQ(TouchButton::user_color_of_all_buttons, chosen);

  open();
  tap(reset);
  first<MenuObject>()->page().handle_back_action();
  next_frame();
  EXPECT_EQ(TouchButton::user_color_of_all_buttons, chosen) << "the way back by a key drops it as well";
}

TEST_F(TouchLayoutEditor, passes_layouts_on) {
  tap(copy);
  EXPECT_TRUE(machine::dialogs::shown().empty()) << "there is nothing to copy";

  attempt_clipboard_set_text("no layout");
  tap(paste);
  EXPECT_EQ(saved(), "");
  for (int i = 0; i < 5; ++i) next_frame();

  const std::string pasted = R"({"buttons":{"run_button":{"x":7,"y":7}},"all_buttons_color":65280})";
  attempt_clipboard_set_text(pasted);
  tap(paste);
  EXPECT_EQ(saved(), pasted);
  tap(discard);
  EXPECT_FALSE(files::exists(touch_layout_path)) << "there was none before";

  open();
  tap(paste);
  tap(copy);
  for (int i = 0; i < 5; ++i) next_frame();
  const json::Result copied = json::parse(attempt_clipboard_get_text());
  EXPECT_EQ(copied.value.as_record()->get("resolution_reference").as_record()->get("width").number(), 1280);
  EXPECT_EQ(saved(), pasted) << "copying leaves the file alone";

  tap(save);
  const std::string own = saved();
  open();
  tap(paste);
  EXPECT_NE(saved(), own);
  rlimit room;
  getrlimit(RLIMIT_FSIZE, &room);
  const rlimit full{0, room.rlim_max};
  signal(SIGXFSZ, SIG_IGN);
  setrlimit(RLIMIT_FSIZE, &full);
  tap(discard);
  setrlimit(RLIMIT_FSIZE, &room);
  EXPECT_EQ(saved(), own) << "a full disk costs nobody their layout";
  files::remove(touch_layout_path);
  open();
  tap(paste);

  // The program ends before the player has decided.
  program::finish();
  begin();
  EXPECT_FALSE(files::exists(touch_layout_path)) << "an undecided paste is undone";
  EXPECT_EQ(TouchButton::user_color_of_all_buttons, color::red);
}

}  // namespace
