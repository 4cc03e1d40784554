#pragma once

// Remembers the characters of rooms that were left.
class SaveSystem {
 public:
  void load_level() {}
  void save_level() {}
};
