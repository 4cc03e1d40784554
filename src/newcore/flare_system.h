#pragma once

// Flares in the lens.
class LensFlareSystem {
 public:
  void update() {}
  void draw() {}
  void clear() {}
};
