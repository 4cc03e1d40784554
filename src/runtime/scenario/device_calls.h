#pragma once

#include <lua.hpp>

// The keyboard, the mouse, fingers and pads in the hands of a script.
void open_devices(lua_State* lua);

// A press lasts one frame.
void release_presses();
void forget_presses();
