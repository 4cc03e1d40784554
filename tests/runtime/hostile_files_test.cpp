#include "runtime/assets/sprite_store.h"
#include "runtime/files.h"
#include "runtime/ini.h"
#include "runtime/json.h"
#include "runtime/machine_fixture.h"
#include "runtime/quiet_machine.h"
#include "runtime/sound.h"
#include "runtime/sound/sound_file.h"

namespace {

// Files that come with maps and saves may be cut short, broken or made to do harm. Each gives a default or a
// message.
class HostileFiles : public MachineTest {};

TEST_F(HostileFiles, WhatTheFuzzersFoundIsHarmless) {
  int tried = 0;
  for (const auto& finding : std::filesystem::directory_iterator(folder_of_tests() / "test_assets/findings")) {
    SCOPED_TRACE(finding.path().filename());
    std::filesystem::copy_file(finding.path(), home / "save/found", std::filesystem::copy_options::overwrite_existing);
    json::parse(files::read("found").value_or(""));
    const std::string settings = IniFile::load("found").to_text();
    EXPECT_EQ(IniFile::parse(settings).to_text(), settings);
    EXPECT_TRUE(read_picture(home / "save/found").empty());
    if (const Sound stream = sound::open_stream("found")) {
      sound::play(stream, {.loop = true});
      pass(3);
      sound::free_stream(stream);
    }
    ++tried;
  }
  EXPECT_GT(tried, 3);
}

TEST_F(HostileFiles, ASoundThatBreaksOffStaysSilent) {
  SoundFile sound(folder_of_tests() / "test_assets/findings/broken_codebook.ogg");
  sound.read(1000);
  sound.seek(0);
  EXPECT_TRUE(sound.read(1000).empty());
}

TEST_F(HostileFiles, GigabytesAreNotRead) {
  put("save/huge.ini", "[a]\nb=1\n");
  std::filesystem::resize_file(home / "save/huge.ini", std::uintmax_t{1} << 30);  // a hole: it takes no space
  EXPECT_FALSE(files::read("huge.ini"));
  EXPECT_EQ(IniFile::load("huge.ini").number("a", "b", 7), 7);
}

TEST_F(HostileFiles, SettingsThatMayNotBeReadAreNotReplaced) {
  if (geteuid() == 0) GTEST_SKIP() << "root may read everything";
  put("save/locked.ini", "[Achievements]\nall=1\n");
  std::filesystem::permissions(home / "save/locked.ini", std::filesystem::perms::owner_write);
  EXPECT_FALSE(IniFile::load("locked.ini").save("locked.ini"));
}

TEST_F(HostileFiles, ProtectedFilesAreNotReplaced) {
  if (geteuid() == 0) GTEST_SKIP() << "root may write everything";
  put("save/mine.ini", "[Game Settings]\nHUD=3\n");
  std::filesystem::permissions(home / "save/mine.ini", std::filesystem::perms::owner_read);
  EXPECT_FALSE(files::write("mine.ini", "HUD=1"));

  put("save/painted.png", "by hand");
  std::filesystem::permissions(home / "save/painted.png", std::filesystem::perms::owner_read);
  EXPECT_FALSE(write_png(home / "save/painted.png", {.width = 1, .height = 1, .pixels = {0, 0, 0, 0}}));
}

TEST_F(HostileFiles, PicturesAreWholeOrNothing) {
  Image image;
  image.width = 40;
  image.height = 30;
  image.pixels.assign(40 * 30 * 4, 0);
  for (std::size_t i = 0; i < image.pixels.size(); ++i) image.pixels[i] = static_cast<std::uint8_t>(i * i / 7);
  ASSERT_TRUE(write_png(home / "save/whole.png", image));
  std::string png = content("save/whole.png");
  EXPECT_EQ(read_picture(home / "save/whole.png").pixels, image.pixels);

  put("save/cut.png", png.substr(0, png.size() / 2));
  EXPECT_TRUE(read_picture(home / "save/cut.png").empty());
  // A hundred thousand pixels each way, in a few kilobytes.
  const std::string side("\x00\x01\x86\xa0", 4);
  put("save/claims.png", png.substr(0, 16) + side + side + png.substr(24));
  EXPECT_TRUE(read_picture(home / "save/claims.png").empty());
  EXPECT_TRUE(read_picture(home / "save/missing.png").empty());
}

}  // namespace
