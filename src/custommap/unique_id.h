#pragma once

#include <string>
#include <string_view>

// Maps write it into the names of a prefab's parts; each load of the prefab gets a number of its own in its place.
inline constexpr std::string_view unique_id_placeholder = "{unique_id}";
std::string with_last_unique_id(std::string text);
