#pragma once

#include "runtime/value.h"

// A copy that a file can hold, whatever a map has put into a variable: assets by their names, instances and operations
// as -4, infinite numbers and what is nested too deeply as nothing.
Value saved_value(Value value);
