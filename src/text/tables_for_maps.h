#pragma once

#include <optional>
#include <string_view>

// The text tables that maps reach by name: dialogues show their texts, and each is a global that can be read but not
// written, a list by language and id.
namespace text {

bool is_table_for_maps(std::string_view name);

// Nothing when the table has no such language or id.
std::optional<std::string_view> text_for_maps(std::string_view table, int language, int id);

}  // namespace text
