#pragma once

// Light and darkness of a room.
class LightSystem {
 public:
  void update() {}
  void draw() {}
  void clear() {}
};
