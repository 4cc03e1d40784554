#pragma once

// The players' characters and what their input does.
class PlayerController {
 public:
  void update() {}
};
