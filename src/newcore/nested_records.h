#pragma once

#include <string_view>

#include "runtime/value.h"

// Members deep within records, by a path such as "config.height".

// Undefined when a part of the path is missing or the path is empty.
Value struct_get_nested(const Value& record, std::string_view path);

// Makes the records that are missing on the way, also in place of other values.
void struct_set_nested(const Value& record, std::string_view path, const Value& value);

Value struct_to_array(const Value& value);  // a record's values; a list is answered itself
