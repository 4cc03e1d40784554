#pragma once

// Whoever stops the world holds it, until the hold is given back or its owner is gone. `game_freeze` tells whether the
// world stands still. Maps and scripts may set it, too; `thaw` ends what they have frozen.
class WorldHold {
 public:
  WorldHold() = default;
  WorldHold(const WorldHold&) = delete;
  WorldHold& operator=(const WorldHold&) = delete;
  ~WorldHold() { give_back(); }

  void take();
  void give_back();

 private:
  bool taken_ = false;
};

// The world goes on unless somebody holds it.
void thaw();
