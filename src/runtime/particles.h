#pragma once

#include <cstdint>

#include "runtime/asset.h"
#include "runtime/color.h"

// Sparks, smoke and blood. Systems are stepped by hand and outlive rooms; types may be rewritten or destroyed
// while particles of theirs live.

enum class ParticleShape { pixel, disk, square, line, star, circle, ring, sphere, flare, spark, explosion, cloud, smoke, snow };

struct ParticleRange {
  double low = 0, high = 0;
  double change = 0;  // added in each step
  double wiggle = 0;  // wanders around the value
};

struct ParticleLook {
  ParticleShape shape = ParticleShape::pixel;
  Sprite sprite;                // in place of the shape
  bool animated = false;        // plays the sprite's frames, one a step
  bool stretched = false;       // plays them once over the whole life instead
  bool random_frame = false;    // starts on any frame
  double xscale = 1, yscale = 1;
  ParticleRange size{1, 1};
  ParticleRange orientation;    // degrees
  bool along_motion = false;    // the orientation counts from the way it flies
  Color colors[3] = {color::white, color::white, color::white};  // over its life
  double alphas[3] = {1, 1, 1};
  bool additive = false;
  double life_low = 100, life_high = 100;  // steps
  ParticleRange speed, direction;
  double gravity = 0, gravity_direction = 270;
};

class ParticleType {
 public:
  ParticleType() = default;
  static ParticleType make(const ParticleLook& look);
  explicit operator bool() const { return key_ != 0; }
  ParticleLook& look();    // precondition: it exists
  void destroy();          // with all its particles
  std::uint32_t key() const { return key_; }

 private:
  std::uint32_t key_ = 0;
};

class ParticleSystem {
 public:
  ParticleSystem() = default;
  static ParticleSystem make(double depth);
  explicit operator bool() const;
  void set_depth(double depth);
  double depth() const;
  void emit(double x, double y, ParticleType type, int count);
  void emit(double x, double y, ParticleType type, int count, Color tint);  // the tint replaces the colours
  void step();
  void clear();
  int count() const;
  void destroy();

 private:
  std::uint32_t key_ = 0;
};
