/*
 * Gives doors and keys matching numbers, taken from the metal at the end of their type's name.
 */
#include "locks.h"

#include <algorithm>
#include <array>
#include <stdexcept>

namespace {

// The order sets the numbers, from 1 on: "obj_door_brass" is 2. `is_metal` counts on there being
// three.
constexpr std::array metals{"steel", "brass", "copper"};
constexpr int any_color = int(metals.size()) + 1;

int key_of_type(const std::string& type, const std::string& prefix) {
  const auto same = [&](const char* metal) { return type == prefix + metal; };
  const auto found = std::ranges::find_if(metals, same);
  return found == metals.end() ? 0 : int(found - metals.begin()) + 1;
}

}  // namespace

int key_number(const std::string& metal) {
  if (const int number = key_of_type(metal, "")) return number;
  throw std::runtime_error("there is no key of " + metal);
}

int lock_of(const Thing& door) {
  // A number set on the door itself goes before its type.
  if (const std::string* number = door.property("e_door_key")) return std::stoi(*number);
  return key_of_type(door.type, "obj_door_");
}

int key_in(const Thing& thing) {
  const std::string* drop = thing.property("drop");
  // What a thing drops counts instead of its own type.
  const std::string& type = drop ? *drop : thing.type;
  return type == "obj_key" ? any_color : key_of_type(type, "obj_key_");
}
