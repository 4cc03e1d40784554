#pragma once

#include <lua.hpp>
#include <string>

#include "runtime/value.h"

// Values of the game in Lua and back. Lists become arrays that count from 1, assets become their names, and an
// instance that is gone is nil.
void push_value(lua_State* lua, const Value& value);
Value value_at(lua_State* lua, int index);
std::string text_at(lua_State* lua, int index);  // raises a Lua error when there is none

// Instances as Lua objects whose fields are the instance's variables by name.
void open_instances(lua_State* lua);
void push_instance(lua_State* lua, InstanceRef instance);
Instance& instance_at(lua_State* lua, int index);  // raises a Lua error when there is none
