#include "runtime/ini.h"

#include <gtest/gtest.h>

namespace {

TEST(Ini, ReadsWhatPeopleAndOlderVersionsWrote) {
  const IniFile file = IniFile::parse(
      "\xef\xbb\xbf; my settings\r\n[Audio Settings]\r\n Sound Volume = \"0.500000\" \r\nMusic Volume=1\r\n"
      "Voice Volume=loud\r\nFPS Lock=-inf\r\n[Misc]\r\nLast Custommap Name=\"C:\\new\\maps \"the\" map.tmj\"\r\nempty=\r\n"
      "no key here\r\n");
  EXPECT_EQ(file.number("Audio Settings", "Sound Volume", 7), 0.5);
  EXPECT_EQ(file.number("Audio Settings", "Music Volume", 7), 1);
  EXPECT_EQ(file.number("Audio Settings", "Voice Volume", 7), 7);
  EXPECT_EQ(file.number("Audio Settings", "FPS Lock", 7), 7);
  EXPECT_EQ(file.number("Audio Settings", "missing", 7), 7);
  EXPECT_EQ(file.text("Misc", "Last Custommap Name", ""), "C:\\new\\maps \"the\" map.tmj");
  EXPECT_TRUE(file.has("Misc", "empty"));
  EXPECT_EQ(file.text("missing", "empty", "otherwise"), "otherwise");
}

TEST(Ini, KeepsWhatItDoesNotKnow) {
  IniFile file = IniFile::parse("[Misc]\nFirst Game Run=0\n# note\nmine = 1 ; yes\n\n[Later]\nx=1\n");
  file.set("Misc", "First Game Run", 1);
  file.set("Misc", "Menu Style", "1");
  file.set("New", "Volume", 0.1);
  EXPECT_EQ(file.to_text(),
            "[Misc]\nFirst Game Run=1\n# note\nmine = 1 ; yes\nMenu Style=\"1\"\n\n[Later]\nx=1\n[New]\nVolume=0.1\n");
  file.erase_section("Misc");
  EXPECT_EQ(file.sections(), (std::vector<std::string>{"Later", "New"}));
}

TEST(Ini, AnyTypedTextComesBack) {
  for (const std::string text : {"", "\"", "\"\"", "\\\"", "\\\"a\"", " blanks ", "a\nb\r\n", "[x]", "a=b",
                                 "; no remark", "C:\\n", "C:\\new\nline\\", "Žluťoučký кінь 😀", "\\", "\\\n\""}) {
    IniFile file;
    file.set("s", "before", 1);
    file.set("s", "k", text);
    file.set("s", "after", 2);
    const IniFile back = IniFile::parse(file.to_text());
    EXPECT_EQ(back.text("s", "k", "lost"), text);
    EXPECT_EQ(back.keys("s").size(), 3u) << text;
  }
}

}  // namespace
