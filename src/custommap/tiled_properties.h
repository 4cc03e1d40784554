#pragma once

#include <string>
#include <vector>

#include "runtime/globals.h"
#include "runtime/variables.h"

// Variables as the properties of a map. Maps carry numbers, flags, texts and, by their names, assets. Anything else is
// strange to them: it is left out, or written as a text that people can read, with a mark on its name.
GLOBAL(bool, gm_to_tiled_dump_all_non_json_rejected, true)

// Whether the last export wrote any of that kind.
GLOBAL(bool, gm_to_tiled_dump_array_found, false)
GLOBAL(bool, gm_to_tiled_dump_undefined_found, false)
GLOBAL(bool, gm_to_tiled_dump_infinity_found, false)
GLOBAL(bool, gm_to_tiled_dump_nan_found, false)
GLOBAL(bool, gm_to_tiled_dump_method_found, false)
GLOBAL(bool, gm_to_tiled_dump_struct_found, false)
GLOBAL(bool, gm_to_tiled_dump_unknown_found, false)
GLOBAL(bool, gm_to_tiled_dump_pointer_found, false)

Value get_array_of_properties(const variables::Holder& source, const std::vector<std::string>& names);
