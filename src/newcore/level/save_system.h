#pragma once

#include "runtime/value.h"

// Everybody in the running room, the oldest first, and the same people in their place.
Value characters_of_room();
void make_characters(const List& characters);

// Remembers who stood where in each room that was left, until the program ends or a new unit begins. Players' maps are
// no part of it.
class SaveSystem {
 public:
  void save_level();
  void load_level();
  void erase_level_data() { level_data_ = Value::record(); }

 private:
  bool load_instances(const Value& room_record);

  Value level_data_ = Value::record();  // by room
};
