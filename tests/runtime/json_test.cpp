#include "runtime/json.h"

#include <gtest/gtest.h>

#include <cmath>
#include <cstring>
#include <limits>

namespace {

std::uint64_t bits(double number) {
  std::uint64_t bits;
  std::memcpy(&bits, &number, sizeof bits);
  return bits;
}

TEST(Json, NumbersComeBackBitForBit) {
  const double numbers[] = {0, -0.0, 1, -1, 0.1, 1 / 3.0, 123456789012345678.0, 9007199254740993.0, 1e15, 1e16, 1e-7,
                            std::numeric_limits<double>::min(), std::numeric_limits<double>::denorm_min(),
                            std::numeric_limits<double>::max(), -9223372036854775808.0, 18446744073709551615.0};
  for (double number : numbers) {
    const std::string text = json::write(number);
    const json::Result back = json::parse(text);
    ASSERT_TRUE(back) << text << ": " << back.error;
    EXPECT_EQ(bits(back.value.number()), bits(number)) << text;
  }
  EXPECT_EQ(json::write(4.0), "4");
  EXPECT_EQ(json::write(std::numeric_limits<double>::infinity()), "null");
  EXPECT_EQ(json::write(std::nan("")), "null");
}

TEST(Json, RecordsKeepTheirOrderAndEveryLetter) {
  const std::string text = R"({"b":[1,"x\n\"\\\u0001",true,null,{}],"a":{"й€😀":-0.5}})";
  const json::Result result = json::parse(text);
  ASSERT_TRUE(result) << result.error;
  EXPECT_EQ(json::write(result.value), text);
  EXPECT_EQ(json::write(json::parse(json::write(result.value, true)).value), text);
  EXPECT_TRUE(json::parse("{\"a\":1}\0garbage after the end of a save"));
  EXPECT_EQ(json::parse("\xef\xbb\xbf [\"\\u00e9\\ud83d\\ude00\\/\"]\r\n").value.as_list()->at(0), Value("é😀/"));

  // Whatever a text holds, what is written can be read.
  std::string hostile;
  for (int letter = 0; letter < 256; ++letter) hostile += static_cast<char>(letter);
  hostile += "\xe2\x82 \xed\xa0\x80 \xf4\x90\x80\x80 \xc0\xaf";
  EXPECT_TRUE(json::parse(json::write(hostile)));
}

TEST(Json, WhatHoldsItselfIsWrittenOnce) {
  Value record = Value::record();
  (*record.as_record())["twin"] = record;
  (*record.as_record())["other twin"] = record;
  (*record.as_record())["call"] = std::make_shared<std::function<Value(const List&)>>();
  EXPECT_EQ(json::write(record), R"({"twin":null,"other twin":null})");
  record.as_record()->erase("twin");
  record.as_record()->erase("other twin");
}

TEST(Json, BadTextsSayWhere) {
  const struct {
    std::string text, says;
  } cases[] = {{"{\n  \"a\": 1,\n  \"b\" 2\n}", "line 3, column 7"},
               {"", "line 1"},
               {"[1,2", "line 1"},
               {"[1] [2]", "line 1, column 5"},
               {"{\"a\":\"\xff\"}", "line 1"},
               {"[\"\\ud83d\"]", "half a letter"},
               {"[01]", "line 1, column 3"},
               {std::string(1'000'000, '['), "nested too deeply"},
               {"[1e999]", "line 1, column 6: number overflow"}};
  for (const auto& [text, says] : cases) {
    const json::Result result = json::parse(text);
    EXPECT_FALSE(result) << text.substr(0, 20);
    EXPECT_NE(result.error.find(says), std::string::npos) << text.substr(0, 20) << ": " << result.error;
    EXPECT_FALSE(result.value.defined());
  }
}

}  // namespace
