#pragma once

#include <optional>

#include "runtime/asset.h"

// The game's logo over the beginning of a level: it comes out of the dark, stands, and lets the level through. The
// player can't act before that. Custom maps may bring a logo of their own.
class GameLogo {
 public:
  void start() { progress_ = true; }
  void update();
  void draw() const;
  void clear();  // with the level

  // Whether a scene will be running once the logo lets the level through.
  bool sequence_afterwards() const;

 private:
  void look_for_own_picture();

  bool progress_ = false;
  double timer_ = 0;  // thirtieths of a second that it has stood
  double alpha_ = 0;
  Sprite own_picture_;
  std::optional<bool> sequence_before_;  // whether a scene was running
};

GameLogo& game_logo();
