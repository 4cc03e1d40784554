#include "custommap/tiled_parse_object.h"

std::string tiled_parse_object(std::string_view word) { return std::string(word); }
