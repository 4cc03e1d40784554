/*
 * Runs tables of inputs and expected results through the text functions and reports each row to a
 * SelfTest. The two measures that give a whole number share compare(), while splitting and parsing
 * go through check(), which compares Values by kind as well as by content. A row that fails
 * doesn't stop the ones after it. Each test's closing message comes when its SelfTest goes out of
 * scope.
 */
#include "core/text_self_tests.h"

#include <limits>

#include "core/self_test.h"
#include "core/string_similarity.h"
#include "core/text_values.h"

namespace {

struct Comparison {
  const char* first;
  const char* second;
  int expected;
};

// Names empty texts in words, since they would leave a gap in the log: "Q" and "" give "processing
// Q and empty strings".
std::string described(const Comparison& one) {
  const std::string first = one.first, second = one.second;
  if (first.empty() && second.empty()) return "processing two empty strings";
  if (first.empty()) return "processing empty strings and " + second;
  if (second.empty()) return "processing " + first + " and empty strings";
  return "processing " + first + " and " + second;
}

// The array is taken by reference so that `count` is deduced from the braced rows; a new row needs
// no other change.
template <std::size_t count>
void compare(const char* title, int (*measure)(std::string_view, std::string_view), const Comparison (&cases)[count]) {
  SelfTest test(std::string(18, ' ') + title);
  for (const Comparison& one : cases) {
    const int actual = measure(one.first, one.second);
    if (actual == one.expected)
      test.passed(described(one));
    else
      test.failed(described(one),
                  "Should be " + std::to_string(one.expected) + " | Actual is : " + std::to_string(actual));
  }
}

// Flags aren't numbers here, and "10" isn't 10.
bool same(const Value& a, const Value& b) {
  // Kinds are compared first, so the text "-15.7" doesn't pass for the number -15.7. It also means
  // that `second` is a list whenever `first` is one.
  if (!a.is(b.kind())) return false;
  const List* first = a.as_list();
  const List* second = b.as_list();
  // Lists are compared element by element with this same function, so the strictness holds inside
  // them, too. Given both ends, std::equal also tells lists of different lengths apart.
  return first ? std::equal(first->begin(), first->end(), second->begin(), second->end(), same) : a == b;
}

void check(SelfTest& test, const std::string& what, const Value& expected, const Value& actual) {
  // A pass logs the resulting value, a failure the input together with both values.
  if (same(expected, actual))
    test.passed(actual.text());
  else
    test.failed(what, "Should be (" + expected.text() + ") <---> Actual is : (" + actual.text() + ")");
}

}  // namespace

void test_levenshtein_distance() {
  // "Map" needs 12 letters added to become the 15 of "Mapping example". "42" becomes "228" by
  // changing the 4 and adding an 8. The Cyrillic pair differs in its capital and its last letter,
  // which makes 2 only if characters are counted and not bytes.
  compare("Levenshtein distance", levenshtein_distance,
          {{"Character", "Character", 0},
           {"Character", "Cheracter", 1},
           {"Map", "Mapping example", 12},
           {"Map", "doom", 4},
           {"42", "228", 2},
           {"Карта", "карты", 2},
           {"Q", "", 1},
           {"", "P", 1},
           {"", "", 0}});
}

void test_ngram_simmilarity() {
  // A shared piece of n letters is worth 100 * (n - 1) + 1. "rap" in "rapture" has three single
  // letters (3), two pairs (202) and the whole (201), together 406. In "aa" against "banana" each
  // of the two places counts its "a" twice, as often as "aa" itself holds it, which gives 4.
  compare("Ngram simmilarity ", ngram_simmilarity,
          {{"r", "horror map", 1},
           {"ra", "rapture", 103},
           {"RA", "rapture", 103},
           {"rap", "rapture", 406},
           {"rap", "horror and rage", 103},
           {"aa", "banana", 4},
           {"ЛЕС", "Тёмный лес", 406},
           {"", "", 0}});
}

void test_string_split_ext_with_escaped_symbols() {
  SelfTest test(std::string(7, ' ') + "string_split_ext_with_escaped_symbols()");
  constexpr double all = std::numeric_limits<double>::infinity();
  const std::vector<std::string> dash = {"a", "b", "c", "-", "d"}, semicolon = {"1", "2", "3", ";", "4", "5"},
                                 many = {"1", "?", "3", ";", "4", "5", "6", ",", "!", "7"};
  // The last two fields have defaults, so a row names them only where it tests them. With at most
  // 3 splits, the sixth row ends in "--": the dashes left over are text by then.
  const struct {
    const char* text;
    std::vector<std::string> delimiters;
    List expected;
    bool remove_empty = false;
    double max_splits = all;
  } cases[] = {
      {"", dash, {""}},
      {" ", dash, {" "}},
      {"--", {}, {"--"}},
      {"--", dash, {"", "", ""}},
      {"-\\--", dash, {"", "-", ""}},
      {"-\\-----", dash, {"", "-", "", "--"}, false, 3},
      {"apple;orange;fire\\;water;air", {}, {"apple;orange;fire\\;water;air"}},
      {"apple;orange;fire\\;water;air", semicolon, {"apple", "orange", "fire;water", "air"}},
      {"apple,orange\\,mango,fire\\;water;air?earth!nothing\\!",
       many,
       {"apple", "orange,mango", "fire;water", "air", "earth", "nothing!"}},
      {"apple,orange\\,mango,,,,fire\\;water;air?earth!nothing\\!;;;;",
       many,
       {"apple", "orange,mango", "", "", "", "fire;water", "air", "earth", "nothing!", "", "", "", ""}},
      {"apple,orange\\,mango,,,,fire\\;water;air?earth!nothing\\!;;;;",
       many,
       {"apple", "orange,mango", "fire;water", "air", "earth", "nothing!"},
       true},
      {"ummmm\\,, yes", many, {"ummmm,", " yes"}},
      {"the final test\\;", semicolon, {"the final test;"}},
  };
  for (const auto& one : cases) {
    List pieces;
    for (std::string& piece :
         string_split_ext_with_escaped_symbols(one.text, one.delimiters, one.remove_empty, one.max_splits))
      pieces.emplace_back(std::move(piece));
    // Both sides are wrapped as lists, so a missing or surplus empty piece fails the check, too.
    check(test, one.text, Value::list(one.expected), Value::list(std::move(pieces)));
  }
}

void test_parse_user_input_string() {
  SelfTest test(std::string(7, ' ') + "parse_user_input_string()");
  constexpr double infinity = std::numeric_limits<double>::infinity();
  const struct {
    const char* text;
    Value expected;
  } cases[] = {
      {"", ""},
      {"10", 10},
      {"15.7", 15.7},
      {"-15.7", -15.7},
      {"\"-15.7\"", "-15.7"},
      {"true", true},
      {"FALSE", false},
      {"\"true\"", "true"},
      {"inf", infinity},
      {"-inf", -infinity},
      {"nan", "nan"},
      {"\"nan\"", "nan"},
      {"\"", "\""},
      {"\"\"", ""},
      {"\"\"\"", "\""},
      {"\"\"\"\"", "\"\""},
      {"10 ", "10 "},
      {"0x10", "0x10"},
      {"the final test", "the final test"},
  };
  // The expected kind matters as much as the content: "10 " with its space stays a text, and so
  // does a number in quotes.
  for (const auto& one : cases) check(test, one.text, one.expected, parse_user_input_string(one.text));
}
