#include "entities/logic/calculator_operations.h"

#include <limits>
#include <numbers>

#include <gtest/gtest.h>

#include "runtime/error.h"
#include "runtime/test_world.h"

namespace {

using std::numbers::pi;
constexpr double no_number = std::numeric_limits<double>::quiet_NaN();

struct Case {
  int operation;
  Value a, b, result;
};

const Case cases[] = {
    {0, 2, 3, 5}, {0, "ab", "cd", "abcd"}, {0, "2", 3, 5}, {0, "", 3, 3}, {0, true, 1, 2},
    {1, 2, 3, -1}, {2, 2, 3, 6}, {3, 7, 2, 3.5}, {3, 7, 0, 0}, {4, -7, 2, -3}, {4, 1, 0, 0},
    {5, -7, 3, -1}, {5, 7.5, 2, 1.5}, {5, 7, -3, 1}, {5, 7, 0, 0}, {6, -3, 0, 9}, {7, 9, 0, 3}, {7, -1, 0, 0},
    {8, 2, 10, 1024}, {8, 10, 400, 0}, {9, 2, 8, 3}, {9, 10, 0, 0}, {10, 0, 0, 1}, {11, std::numbers::e, 0, 1},
    {11, 0, 0, 0}, {12, 8, 0, 3}, {13, 1000, 0, 3}, {14, 2.25, 0, 0.25}, {15, 2.6, 0, 3}, {16, -2.5, 0, -3},
    {17, -2.5, 0, -2}, {18, -2.5, 0, 2.5}, {19, 4, 4, 4}, {20, 4, 4, 4}, {21, -7, 0, -1}, {22, 2, 3, 3}, {23, 2, 3, 2},
    {24, 2, 3, 2.5}, {25, 0, 0, 0}, {26, 180, 0, pi}, {27, pi, 0, 180}, {28, pi / 2, 0, 1}, {29, pi, 0, -1},
    {30, pi / 4, 0, 1}, {31, 5, 0, pi / 2}, {32, -5, 0, pi}, {33, 5, 0, pi / 4}, {34, 1, 0, pi / 2}, {35, 90, 0, 1},
    {36, 180, 0, -1}, {37, 45, 0, 1}, {38, 1, 0, 90}, {39, 0, 0, 90}, {40, -3, 0, -45}, {41, 1, 0, 90},
    {42, 3, 4, 5}, {43, 0, -10, 90}, {43, 10, 0, 0}, {44, 10, 350, 20}, {44, 350, 10, -20}, {45, 10, 180, -10},
    {46, 10, 90, -10},
    {47, "a1b2", 0, 12}, {47, "-3.5", 0, 35}, {47, "abc", 0, -1}, {48, "-3.5", 0, -3.5}, {49, 3.14159, 2, "3.14"},
    {50, 5, "b", "5b"},
    {51, "abcabc", "bc", 2}, {51, "aaa", "aa", 1}, {51, "abc", "", 0},
    {52, "дом", 2, "о"}, {52, "abc", 9, "c"}, {52, "abc", -1, "a"}, {52, "", 1, ""}, {53, "abc", 2.9, "ac"},
    {54, "abc", 2, "ab"}, {54, "abc", 9, "abc"}, {55, "abc", 2, "bc"}, {56, "abc", 2, "c"}, {57, "abc", 2, "a"},
    {58, "abcabc", "bc", 2}, {58, "abc", "x", 0}, {59, "abcabc", "bc", 5}, {60, "a1-é ж", 0, "aéж"},
    {61, "a1-é ж", 0, "a1éж"}, {62, "дом", 0, 3}, {63, "abcabc", "bc", "aabc"}, {64, "abcabc", "bc", "abca"},
    {65, "abcabc", "bc", "aa"}, {66, "ÀЖA", 0, "àжa"}, {67, "àжa1", 0, "ÀЖA1"}, {68, "ab", 3, "ababab"},
    {69, 1.5, 0, "number"}, {69, "", 0, "string"}, {69, true, 0, "bool"},
    {70, "101", 0, 5}, {70, "1x1", 0, 5}, {70, "", 0, 0},
    {71, 5, 8, "00000101"}, {71, -5, 0, "1011"}, {71, -5, 8, "11111011"}, {71, -1, 0, "1"}, {71, 0, 0, ""}, {71, 0, 1, "0"},
    {72, "ff", 0, 255}, {72, "g", 0, -1}, {73, 255, 4, "00FF"}, {73, -1, 0, "F"}, {73, -255, 0, "F01"},
    {74, "a5", 0, "10100101"}, {75, "11111", 0, "1F"},
    {76, 255, 0, "ff0000"}, {76, 16711680, 0, "ff"}, {76, 0, 0, ""}, {77, "ff", 0, 16711680}, {77, "#ff0000", 0, 255},
    {78, 6, 3, 2}, {79, 6, 3, 7}, {80, 6, 3, 5}, {81, 5.9, 2, 20}, {81, 1, 99, 0}, {82, -8, 1, -4}, {83, 5, 0, -6},
    {200, 5, 0, -6}, {-5, 2, 3, 5},
    {52, "abc", no_number, "a"}, {55, "abc", no_number, ""}, {71, 5, no_number, "101"},
};

using CalculatorTest = TestWorld;

TEST_F(CalculatorTest, every_operation) {
  std::vector<bool> tried(calculator_operations);
  for (const auto& [operation, a, b, wanted] : cases) {
    SCOPED_TRACE(std::to_string(operation) + ": " + a.text() + ", " + b.text());
    if (operation >= 0 && operation < calculator_operations) tried[static_cast<std::size_t>(operation)] = true;
    const Value result = calculate(operation, {a, b});
    EXPECT_EQ(result.is_text(), wanted.is_text());
    if (wanted.is_text())
      EXPECT_EQ(result.text(), wanted.text());
    else
      EXPECT_NEAR(result.number(), wanted.number(), 1e-9);
  }
  EXPECT_EQ(std::count(tried.begin(), tried.end(), false), 0);
}

TEST_F(CalculatorTest, what_a_text_can_not_do) {
  EXPECT_THROW(calculate(29, {"pi", 0}), Error);
  EXPECT_EQ(calculate(68, {"ab", 1e300}).as_text().size(), 1000000);
}

}  // namespace
