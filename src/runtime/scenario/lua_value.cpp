#include "runtime/scenario/lua_value.h"

#include <cmath>

#include "runtime/instance.h"

namespace {

constexpr const char* instance_kind = "instance";

int read_variable(lua_State* lua) {
  Instance* instance = static_cast<InstanceRef*>(luaL_checkudata(lua, 1, instance_kind))->instance();
  const std::string name = luaL_checkstring(lua, 2);
  if (!instance)
    lua_pushnil(lua);
  else if (name == "type")
    lua_pushstring(lua, instance->object_type().name().c_str());
  else
    push_value(lua, instance->get(name));
  return 1;
}

int write_variable(lua_State* lua) {
  instance_at(lua, 1).set(luaL_checkstring(lua, 2), value_at(lua, 3));
  return 0;
}

int same_instance(lua_State* lua) {
  const auto* a = static_cast<InstanceRef*>(luaL_testudata(lua, 1, instance_kind));
  const auto* b = static_cast<InstanceRef*>(luaL_testudata(lua, 2, instance_kind));
  lua_pushboolean(lua, a && b && *a == *b);
  return 1;
}

int describe(lua_State* lua) {
  const Instance* instance = static_cast<InstanceRef*>(luaL_checkudata(lua, 1, instance_kind))->instance();
  const std::string text = instance ? instance->object_type().name() + " " + std::to_string(instance->id()) : "gone";
  lua_pushstring(lua, text.c_str());
  return 1;
}

Value table_at(lua_State* lua, int index) {
  index = lua_absindex(lua, index);
  if (const lua_Unsigned length = lua_rawlen(lua, index)) {
    List list;
    for (lua_Unsigned i = 1; i <= length; ++i) {
      lua_rawgeti(lua, index, static_cast<lua_Integer>(i));
      list.push_back(value_at(lua, -1));
      lua_pop(lua, 1);
    }
    return Value::list(std::move(list));
  }
  Value record = Value::record();
  for (lua_pushnil(lua); lua_next(lua, index); lua_pop(lua, 1))
    if (lua_type(lua, -2) == LUA_TSTRING) (*record.as_record())[lua_tostring(lua, -2)] = value_at(lua, -1);
  return record;
}

}  // namespace

void open_instances(lua_State* lua) {
  luaL_newmetatable(lua, instance_kind);
  const luaL_Reg methods[] = {{"__index", read_variable},
                              {"__newindex", write_variable},
                              {"__eq", same_instance},
                              {"__tostring", describe},
                              {nullptr, nullptr}};
  luaL_setfuncs(lua, methods, 0);
  lua_pop(lua, 1);
}

void push_instance(lua_State* lua, InstanceRef instance) {
  if (!instance) {
    lua_pushnil(lua);
    return;
  }
  new (lua_newuserdata(lua, sizeof(InstanceRef))) InstanceRef(instance);
  luaL_setmetatable(lua, instance_kind);
}

Instance& instance_at(lua_State* lua, int index) {
  Instance* instance = static_cast<InstanceRef*>(luaL_checkudata(lua, index, instance_kind))->instance();
  if (!instance) luaL_error(lua, "this instance is gone");
  return *instance;
}

void push_value(lua_State* lua, const Value& value) {
  switch (value.kind()) {
    case Value::Kind::undefined:
    case Value::Kind::operation: lua_pushnil(lua); break;
    case Value::Kind::number: {
      const double number = value.number();
      if (number == std::trunc(number) && std::abs(number) < 1e15)
        lua_pushinteger(lua, static_cast<lua_Integer>(number));
      else
        lua_pushnumber(lua, number);
      break;
    }
    case Value::Kind::flag: lua_pushboolean(lua, value.truth()); break;
    case Value::Kind::text: lua_pushlstring(lua, value.as_text().data(), value.as_text().size()); break;
    case Value::Kind::asset: lua_pushstring(lua, value.asset().name().c_str()); break;
    case Value::Kind::instance: push_instance(lua, value.instance()); break;
    case Value::Kind::list: {
      lua_newtable(lua);
      lua_Integer position = 0;
      for (const Value& element : *value.as_list()) {
        push_value(lua, element);
        lua_rawseti(lua, -2, ++position);
      }
      break;
    }
    case Value::Kind::record:
      lua_newtable(lua);
      for (const auto& [name, member] : *value.as_record()) {
        push_value(lua, member);
        lua_setfield(lua, -2, name.c_str());
      }
      break;
  }
}

Value value_at(lua_State* lua, int index) {
  switch (lua_type(lua, index)) {
    case LUA_TBOOLEAN: return lua_toboolean(lua, index) != 0;
    case LUA_TNUMBER: return lua_tonumber(lua, index);
    case LUA_TSTRING: {
      std::size_t length = 0;
      const char* text = lua_tolstring(lua, index, &length);
      return std::string(text, length);
    }
    case LUA_TTABLE: return table_at(lua, index);
    case LUA_TUSERDATA: return *static_cast<InstanceRef*>(luaL_checkudata(lua, index, instance_kind));
    default: return {};
  }
}

std::string text_at(lua_State* lua, int index) {
  std::size_t length = 0;
  const char* text = luaL_checklstring(lua, index, &length);
  return {text, length};
}
