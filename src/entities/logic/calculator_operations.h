#pragma once

#include "runtime/value.h"

// The operations of map logic, by the numbers that maps use. Numbers that no save can hold become 0, and texts end at
// a million characters. A text that spells no number, in a number's place, is thrown as an Error.

struct Calculation {
  Value a, b;
  double x = 0, y = 0;  // where the calculator stands
};

inline constexpr int calculator_operations = 84;

// Numbers below 0 mean the first operation, those beyond the last the last.
Value calculate(int operation, const Calculation& inputs);

// The number that an input counts as.
double calculator_number(const Value& input);
