#pragma once

#include <string>

#include "runtime/instance.h"

// Switches numbered flags on by the digits of a number: 135 sets prefix1, prefix3 and prefix5 and clears the other six.
// `remembered` names the variable that keeps the number, so that nothing is done while it stays the same.
void entity_update_cache_of_desired_slots(Instance& instance, const Value& source, std::string_view remembered,
                                          std::string_view prefix);
