#pragma once

#include <string>
#include <string_view>

// The asset name of the object type that a map calls by this word. Maps use the asset names themselves; whether the
// type exists is for the caller to look up.
inline std::string tiled_parse_object(std::string_view word) { return std::string(word); }
