#include "runtime/scenario/device_calls.h"

#include <algorithm>
#include <functional>
#include <string>
#include <utility>
#include <vector>

#include "runtime/gamepad.h"
#include "runtime/keyboard.h"
#include "runtime/machine.h"
#include "runtime/pointer.h"
#include "runtime/scenario/lua_value.h"

namespace {

std::vector<std::function<void()>> releases;  // of what is pressed for one frame

int key_at(lua_State* lua) {
  const int code = key::named(text_at(lua, 1));
  if (code == key::none) luaL_error(lua, "unknown key: %s", lua_tostring(lua, 1));
  return code;
}
int key_press(lua_State* lua) {
  const int code = key_at(lua);
  machine::input::key(code, true);
  releases.push_back([code] { machine::input::key(code, false); });
  return 0;
}
int key_hold(lua_State* lua) { return machine::input::key(key_at(lua), true), 0; }
int key_release(lua_State* lua) { return machine::input::key(key_at(lua), false), 0; }
int key_text(lua_State* lua) { return machine::input::text(text_at(lua, 1)), 0; }

// The place of a name in a list of names.
template <std::size_t count>
int position_at(lua_State* lua, int index, const char* const (&names)[count]) {
  const std::string name = text_at(lua, index);
  const auto found = std::find(names, names + count, name);
  if (found == names + count) luaL_error(lua, "unknown name: %s", name.c_str());
  return static_cast<int>(found - names);
}

int button_at(lua_State* lua) { return position_at(lua, 1, mouse::names) + mouse::left; }
int mouse_move(lua_State* lua) {
  return machine::input::mouse_move(luaL_checknumber(lua, 1), luaL_checknumber(lua, 2)), 0;
}
int mouse_press(lua_State* lua) {
  const int button = button_at(lua);
  machine::input::mouse_button(button, true);
  releases.push_back([button] { machine::input::mouse_button(button, false); });
  return 0;
}
int mouse_hold(lua_State* lua) { return machine::input::mouse_button(button_at(lua), true), 0; }
int mouse_release(lua_State* lua) { return machine::input::mouse_button(button_at(lua), false), 0; }

int touch_down(lua_State* lua) {
  machine::input::finger(static_cast<int>(luaL_checkinteger(lua, 1)), true, luaL_checknumber(lua, 2),
                         luaL_checknumber(lua, 3));
  return 0;
}
int touch_up(lua_State* lua) {
  const int finger = static_cast<int>(luaL_checkinteger(lua, 1));
  machine::input::finger(finger, false, touch::gui_x(finger), touch::gui_y(finger));
  return 0;
}

constexpr const char* pad_axes[] = {"lx", "ly", "rx", "ry"};
int slot_at(lua_State* lua) { return static_cast<int>(luaL_checkinteger(lua, 1)); }
int pad_connect(lua_State* lua) { return machine::input::pad_found(slot_at(lua), text_at(lua, 2)), 0; }
int pad_disconnect(lua_State* lua) { return machine::input::pad_lost(slot_at(lua)), 0; }
int pad_press(lua_State* lua) {
  const int slot = slot_at(lua), button = position_at(lua, 2, gamepad::names);
  machine::input::pad_button(slot, button, true);
  releases.push_back([=] { machine::input::pad_button(slot, button, false); });
  return 0;
}
int pad_hold(lua_State* lua) {
  return machine::input::pad_button(slot_at(lua), position_at(lua, 2, gamepad::names), true), 0;
}
int pad_release(lua_State* lua) {
  return machine::input::pad_button(slot_at(lua), position_at(lua, 2, gamepad::names), false), 0;
}
int pad_axis(lua_State* lua) {
  return machine::input::pad_axis(slot_at(lua), position_at(lua, 2, pad_axes), luaL_checknumber(lua, 3)), 0;
}
int pad_hat(lua_State* lua) {
  return machine::input::pad_hat(slot_at(lua), static_cast<int>(luaL_checkinteger(lua, 2))), 0;
}
int leave_window(lua_State*) { return machine::input::player_left(), 0; }

void add_group(lua_State* lua, const char* name, const std::vector<luaL_Reg>& functions) {
  lua_newtable(lua);
  for (const luaL_Reg& function : functions) {
    lua_pushcfunction(lua, function.func);
    lua_setfield(lua, -2, function.name);
  }
  lua_setglobal(lua, name);
}

}  // namespace

void open_devices(lua_State* lua) {
  add_group(lua, "key", {{"press", key_press}, {"hold", key_hold}, {"release", key_release}, {"text", key_text}});
  add_group(lua, "mouse", {{"move", mouse_move}, {"press", mouse_press}, {"hold", mouse_hold}, {"release", mouse_release}});
  add_group(lua, "touch", {{"down", touch_down}, {"up", touch_up}});
  add_group(lua, "pad", {{"connect", pad_connect}, {"disconnect", pad_disconnect}, {"press", pad_press},
                         {"hold", pad_hold}, {"release", pad_release}, {"axis", pad_axis}, {"hat", pad_hat}});
  lua_register(lua, "leave_window", leave_window);
}

void release_presses() {
  for (const auto& release : std::exchange(releases, {})) release();
}

void forget_presses() { releases.clear(); }
