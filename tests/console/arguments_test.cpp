#include "console/arguments.h"

#include <gtest/gtest.h>

#include "console/argument_values.h"

namespace {

TEST(ArgumentsTest, blanks_part_arguments) {
  struct {
    const char* line;
    const char* word;  // "" when the line stays whole
    std::vector<std::string> arguments;
  } cases[] = {
      {"spawn obj_key  100", "spawn", {"obj_key", "", "100"}},
      {"spawn ", "spawn", {""}},
      {"spawn", "", {}},
      {"logv a b", "logv", {"a", "b"}},
      {"sp x", "sp", {"x"}},
      {"run scripts 1", "run scripts", {"1"}},
      {"run script_entity", "", {}},
      {R"(g set a "b\ c\d" \)", "g set", {"a", R"("b c\d")", "\\"}},
      {"god mode", "", {}},
  };
  for (const auto& one : cases) {
    const auto cut = parse_potential_command_args(one.line);
    EXPECT_EQ(cut ? cut->word : "", one.word) << one.line;
    EXPECT_EQ(cut ? cut->arguments : std::vector<std::string>(), one.arguments) << one.line;
  }
}

TEST(ArgumentsTest, colors_end_with_red_in_the_low_byte) {
  struct {
    const char* text;
    double color;
  } cases[] = {{"#0000ff", 16711680}, {"#ff0000", 255}, {"#fff", 0xff0f00}, {"#", 0}, {"#12345678", 0x785634}};
  for (const auto& one : cases) {
    EXPECT_EQ(read_color(one.text).number, one.color) << one.text;
    EXPECT_EQ(read_color(one.text).fault, "") << one.text;
  }
  for (const char* text : {"#FF0000", "#g0000000", "# 1"}) EXPECT_NE(read_color(text).fault, "") << text;
}

TEST(ArgumentsTest, numbers_are_finite_and_whole_texts) {
  EXPECT_EQ(read_number("-12.5").number, -12.5);
  for (const char* text : {"", "12x", "inf", "-inf", "1 ", "1e999"}) EXPECT_NE(read_number(text).fault, "") << text;
}

TEST(ArgumentsTest, every_text_is_true_in_a_script) {
  for (const Value& value : {Value(""), Value("0"), Value(0.1), Value(-1), Value(true), Value::list()})
    EXPECT_TRUE(any_type_to_ansi_bool(value)) << value.text();
  for (const Value& value : {Value(), Value(0), Value(false)}) EXPECT_FALSE(any_type_to_ansi_bool(value));
}

}  // namespace
