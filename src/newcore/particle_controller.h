#pragma once

// Particles of the new core.
class ParticleController {
 public:
  void update(double) {}
  void clear() {}
};
