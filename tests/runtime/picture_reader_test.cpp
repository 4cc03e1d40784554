#include "runtime/assets/picture_reader.h"

#include <gtest/gtest.h>

#include <filesystem>

namespace {

struct PictureReading : testing::Test {
  std::string path = (std::filesystem::temp_directory_path() / "picture_reading.png").string();
  PictureReader reader;

  void SetUp() override { ASSERT_TRUE(write_png(path, {2, 1, {1, 2, 3, 255, 4, 5, 6, 255}})); }
  void TearDown() override { std::filesystem::remove(path); }
  void let_it_read() { reader.wait_until_idle(60); }
};

}  // namespace

TEST_F(PictureReading, HandsOverWhatWasAskedForOnce) {
  EXPECT_FALSE(reader.take(path)) << "nobody asked";
  reader.ask(path);
  reader.ask_first(path);
  let_it_read();
  EXPECT_TRUE(reader.has(path));
  EXPECT_FALSE(reader.is_coming(path));
  const std::optional<Image> image = reader.take(path);
  ASSERT_TRUE(image);
  EXPECT_EQ(image->at(1, 0)[0], 4);
  EXPECT_FALSE(reader.take(path)) << "it was taken";
}

TEST_F(PictureReading, KeepsNothingThatIsNoLongerWanted) {
  reader.ask(path);
  reader.forget(path);  // waiting, being read or read: whatever it is by now
  let_it_read();
  EXPECT_FALSE(reader.has(path));
  reader.ask(path);
  reader.forget(path);
  reader.ask(path);
  let_it_read();
  EXPECT_TRUE(reader.has(path)) << "wanted again";
}

TEST_F(PictureReading, TellsOfFilesThatCantBeRead) {
  reader.ask("/nowhere.png");
  let_it_read();
  const std::optional<Image> image = reader.take("/nowhere.png");
  ASSERT_TRUE(image);
  EXPECT_TRUE(image->empty());
}
