#include <gtest/gtest.h>
#include <unistd.h>

#include <filesystem>
#include <string>

#include "core/preferences.h"
#include "core/program/game.h"
#include "level/room_changes.h"
#include "runtime/quiet_machine.h"
#include "runtime/room.h"
#include "ui/screens/langbutton_object.h"

namespace {

// With a pad the player walks among the flags, and confirms.
TEST(LanguageScreenTest, a_pad_chooses_without_saving_until_it_confirms) {
  const std::filesystem::path home = std::filesystem::temp_directory_path() / ("languages" + std::to_string(getpid()));
  machine::Start machine = quiet_machine();
  machine.save_folder = home.string();
  program::begin(the_game(), machine, {});
  while (room::current() == Room("rm_loading")) next_frame();
  suppress_room_goto("rm_menu_main");
  next_frame();
  LangbuttonObject& elsewhere = create<LangbuttonObject>(0, 0);
  elsewhere.scroll_horizontally(1);
  elsewhere.scroll_vertically();
  EXPECT_EQ(global::config_language, 0) << "only on its own screen";
  suppress_room_goto("rm_langmenu");
  next_frame();
  LangbuttonObject& screen = *first<LangbuttonObject>();
  config_save();

  screen.scroll_horizontally(-1);
  EXPECT_EQ(global::config_language, language::count - 1) << "left of English";
  screen.scroll_horizontally(1);
  EXPECT_EQ(global::config_language, 0);
  screen.scroll_vertically();
  EXPECT_EQ(global::config_language, 6) << "German lies below English";
  config_load();
  EXPECT_EQ(global::config_language, 0) << "not saved yet";

  global::config_language = 3;
  screen.select();
  next_frame();
  EXPECT_EQ(room::current(), Room("rm_disclaimer"));
  config_load();
  EXPECT_EQ(global::config_language, 3);
  program::finish();
  std::filesystem::remove_all(home);
}

}  // namespace
