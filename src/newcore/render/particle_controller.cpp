#include "newcore/render/particle_controller.h"

ParticleSystem& ParticleController::system() {
  if (!system_) system_ = ParticleSystem::make(-15850);
  return system_;
}

void ParticleController::burst_particles(double x, double y, ParticleType type, int count) {
  system().emit(x, y, type, count);
}

void ParticleController::burst_particles(double x, double y, const std::vector<ParticleBurst>& bursts) {
  for (const ParticleBurst& burst : bursts) burst_particles(x, y, burst.asset, burst.count);
}

void ParticleController::burst_particles_color(double x, double y, ParticleType type, Color color, int count) {
  system().emit(x, y, type, count, color);
}

void ParticleController::burst_particles_color(double x, double y, const std::vector<ParticleBurst>& bursts, Color color) {
  for (const ParticleBurst& burst : bursts) burst_particles_color(x, y, burst.asset, color, burst.count);
}

void ParticleController::burst_particles_aware(double x, double y, const std::vector<ParticleBurst>& bursts) {
  if (is_step_due()) burst_particles(x, y, bursts);
}

void ParticleController::burst_particles_color_aware(double x, double y, const std::vector<ParticleBurst>& bursts,
                                                     Color color) {
  if (is_step_due()) burst_particles_color(x, y, bursts, color);
}

void ParticleController::update(double step) {
  if (!system_) return;
  for (; is_step_due(); accumulated_particle_time_ -= particle_step_size) system_.step();
  accumulated_particle_time_ += step;
}

void ParticleController::clear() { system_.destroy(); }
