#pragma once

#include <string>
#include <string_view>

// Maps write it into the names of a prefab's parts; each load of the prefab gets a number of its own in its place.
inline constexpr std::string_view unique_id_placeholder = "{unique_id}";
std::string with_unique_id(std::string text, std::string_view id);
std::string with_last_unique_id(std::string text);

void make_unique_id();  // the next load's
