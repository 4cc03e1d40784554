#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "runtime/asset.h"
#include "runtime/object_type.h"

// What a command means by a name in small letters. Only those are found that existed when complex commands were
// switched on.
std::vector<const ObjectType*> game_types();  // parents before their children
const ObjectType* type_called(std::string_view name);  // null when there is none
Sprite sprite_called(std::string_view name);
void show_no_such_type(std::string_view name);

// As it is really spelled, or else the name itself.
std::string as_spelled_in(const std::vector<std::string>& names, const std::string& name);
std::string path_called(const std::string& path);  // its last name only
