#pragma once

#include <limits>
#include <string>
#include <string_view>
#include <vector>

#include "runtime/value.h"
#include "runtime/variables.h"

// Values out of what map makers have typed.

// Cuts a text at every delimiter, at most `max_splits` times. One behind a backslash belongs to the text.
std::vector<std::string> string_split_ext_with_escaped_symbols(
    std::string_view text, const std::vector<std::string>& delimiters, bool remove_empty = false,
    double max_splits = std::numeric_limits<double>::infinity());

// true and false, a number, or the text itself. In double quotes everything is a text.
Value parse_user_input_string(std::string_view text);

// The element that "name[3]" means. Indices beyond the ends mean the first or the last; undefined if there is none.
Value array_get_from_string(const variables::Holder& record, std::string_view reference);
