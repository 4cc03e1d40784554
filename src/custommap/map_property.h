#pragma once

#include <string_view>

#include "runtime/value.h"

// "#rrggbb" or "#aarrggbb", as the map editor writes colours; undefined for anything else.
Value color_in_map(std::string_view text);

// What a property holds that somebody gave a map or a thing in it; undefined when the editor left it empty.
Value value_of_property(const Record& property);
