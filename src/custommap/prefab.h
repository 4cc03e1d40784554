#pragma once

#include <optional>
#include <string>
#include <string_view>

#include "runtime/value.h"

// A prefab is a group of things in a map of its own, whose file's name begins with "!prefab".
inline constexpr std::string_view prefab_prefix = "!prefab";

std::string prefab_path(const std::string& name, const std::string& assets_folder);

// The file; none when there is no prefab of that name.
std::optional<std::string> find_prefab(const std::string& name, const std::string& assets_folder);

// Null when there is none. A cached file is read once in a level.
RecordRef read_prefab(const std::string& name, const std::string& assets_folder, bool cached);
RecordRef prefab_in_storage(const std::string& text);

// Both tell what is wrong; `advice` is for whoever has written it.
std::optional<Value> parse_prefab(const std::string& text, std::string_view advice);
RecordRef prefab_in(const Value& content, const std::string& source, const std::string& text);
