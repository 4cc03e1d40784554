#pragma once

#include <vector>

#include "runtime/particles.h"

struct ParticleBurst {
  ParticleType asset;
  int count = 1;
};

// Particles of the new core. They move in steps of a sixtieth of a second, however many frames there are.
class ParticleController {
 public:
  void burst_particles(double x, double y, ParticleType type, int count = 1);
  void burst_particles(double x, double y, const std::vector<ParticleBurst>& bursts);
  void burst_particles_color(double x, double y, ParticleType type, Color color, int count = 1);
  void burst_particles_color(double x, double y, const std::vector<ParticleBurst>& bursts, Color color);
  // For what leaves a trail: only in frames in which the particles move, so that every frame rate leaves as many.
  void burst_particles_aware(double x, double y, const std::vector<ParticleBurst>& bursts);
  void burst_particles_color_aware(double x, double y, const std::vector<ParticleBurst>& bursts, Color color);

  void update(double step);
  void clear();
  int count() const { return system_.count(); }

 private:
  static constexpr double particle_step_size = 1;
  bool is_step_due() const { return accumulated_particle_time_ >= particle_step_size; }
  ParticleSystem& system();

  double accumulated_particle_time_ = particle_step_size;  // the first trail begins at once
  ParticleSystem system_;
};
