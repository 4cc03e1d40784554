#pragma once

#include <string>
#include <string_view>

// The asset name of the object type that a map calls by this word.
std::string tiled_parse_object(std::string_view word);
