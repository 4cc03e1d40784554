#include "console/typed_line.h"

#include <gtest/gtest.h>

namespace {

std::string with_caret(const TypedLine& line) {
  const std::string before = line.before_caret();
  return before + "|" + line.text().substr(before.size());
}

TEST(TypedLineTest, whole_words_end_at_blanks) {
  constexpr auto all = [](const char* text, void (TypedLine::*edit)(bool), int caret) {
    TypedLine line(text, caret);
    std::string steps = with_caret(line);
    for (int i = 0; i < 2; ++i) {
      (line.*edit)(true);
      steps += " > " + with_caret(line);
    }
    return steps;
  };
  EXPECT_EQ(all("abc def", &TypedLine::erase_before, 7), "abc def| > abc | > |");
  EXPECT_EQ(all("abc def", &TypedLine::move_left, 7), "abc def| > abc |def > |abc def");
  EXPECT_EQ(all("abc def", &TypedLine::move_right, 0), "|abc def > abc |def > abc def|");
  EXPECT_EQ(all("abc def", &TypedLine::erase_behind, 0), "|abc def > | def > |");
}

TEST(TypedLineTest, characters_count_and_not_their_bytes) {
  TypedLine line("дом", 1);
  line.insert("№{");
  EXPECT_EQ(with_caret(line), "д№{|ом");
  line.erase_before(false);
  line.erase_behind(false);
  EXPECT_EQ(with_caret(line), "д№|м");
  line.move_to_end();
  line.move_right(false);
  line.erase_behind(true);
  EXPECT_EQ(line.caret(), 3);
  EXPECT_EQ(only_printable("a\tж€{№\n"), "aж{№");
}

TEST(TypedLineTest, rows_take_the_blank_along) {
  const auto rows = [](std::string_view line) {
    return wrapped(line, 6, [](std::string_view text) { return static_cast<double>(text.size()); });
  };
  using Rows = std::vector<std::string>;
  EXPECT_EQ(rows(""), Rows{" "});
  EXPECT_EQ(rows("ab cd ef"), (Rows{"ab ", "cd ", "ef "}));
  EXPECT_EQ(rows("a b c"), (Rows{"a b ", "c "}));
  EXPECT_EQ(rows("too-wide"), (Rows{"", "too-wide "}));
}

}  // namespace
