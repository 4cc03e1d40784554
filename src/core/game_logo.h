#pragma once

// The game's logo over the beginning of a level.
class GameLogo {
 public:
  void start() {}
  void update() {}
  void draw() {}
  void clear() {}
};

GameLogo& game_logo();
