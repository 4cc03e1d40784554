#pragma once

#include <string_view>

#include "runtime/asset.h"
#include "runtime/object_type.h"

// What a command means by a name in small letters. Only those are found that existed when complex commands were
// switched on.
const ObjectType* type_called(std::string_view name);  // null when there is none
Sprite sprite_called(std::string_view name);
void show_no_such_type(std::string_view name);
