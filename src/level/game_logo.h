#pragma once

#include "core/hold.h"
#include "runtime/asset.h"

// The game's logo over the beginning of a level: it comes out of the dark, stands, and lets the level through. The
// player can't act before that. Custom maps may bring a logo of their own.
class GameLogo {
 public:
  void start() { progress_ = true; }
  void update();
  void draw() const;
  void clear();  // with the level

 private:
  void look_for_own_picture();

  bool progress_ = false, has_looked_ = false;
  double timer_ = 0;  // thirtieths of a second that it has stood
  double alpha_ = 0;
  Sprite own_picture_;
  SceneHold hold_;
};

GameLogo& game_logo();
