#pragma once

#include <array>

#include "core/timer.h"
#include "render/screen_overlays.h"
#include "core/time_units.h"
#include "runtime/draw.h"
#include "runtime/sound.h"
#include "runtime/surface.h"

// What covers the player's screen. Each is drawn over the whole of it, from one picture that they share: multiplied, or
// laid over it.

// The dark round the edges of every picture.
class Vignette {
 public:
  explicit Vignette(double strength) : strength(strength) {}
  void draw(const Surface& layer) const;
  double strength;
};

// Darkness that pulses, deeper as the mind goes, and stays when it is gone.
class SanityOverlay : public HealthLimits {
 public:
  SanityOverlay(double health_min, double health_max, double max_alpha)
      : HealthLimits{health_min, health_max}, max_alpha_(max_alpha) {}
  void set_max_alpha(double max_alpha) { max_alpha_ = max_alpha; }
  void update(double sanity, double step);
  void draw(const Surface& layer) const;

 private:
  double max_alpha_;
  double pulse_time_ = 0, alpha_ = 0;
  bool is_pulsing_ = true, is_visible_ = false;
};

// A picture that darkens the screen as a meter falls.
class HealthOverlay : public HealthLimits {
 public:
  HealthOverlay(Sprite sprite, double health_min, double health_max)
      : HealthLimits{health_min, health_max}, sprite_(sprite) {}
  void set_overlay_sprite(Sprite sprite) { sprite_ = sprite; }
  void update(double health);
  void draw(const Surface& layer) const;

 private:
  Sprite sprite_;
  double alpha_ = 0;
};

// Faces that flash up, a heart that races, voices that nobody else hears.
class PanicOverlay {
 public:
  void update(bool is_in_panic, double step);
  void draw(const Surface& layer) const;

 private:
  Timer screamer_timer_{seconds(0.25)}, sound_timer_{seconds(3)};
  bool is_visible_ = false;
};

// Red at the blow, fading.
class PainOverlay {
 public:
  void start();
  void update(double step);
  void draw() const;

 private:
  bool is_active_ = false;
  double color_component_ = 0;
};

// A sign in the middle of the screen that beats like a heart while a meter is critical.
class AgonyPulse : public LegacyAgonyPulse {
 public:
  using LegacyAgonyPulse::LegacyAgonyPulse;
  void update(double health) {
    setup(health);
    progress(health > 0);
  }
  void draw(const Surface& layer) const;
};

// A flash, a ringing ear and a narrowing view.
class Concussion {
 public:
  void start();
  void update(double step);
  void draw(const Surface& layer) const;

 private:
  enum Stage : int { flash, noise, tunnel, over };
  static constexpr double stage_duration = 8;

  int stage_ = over;
  double stage_time_ = 0;
  double flash_intensity_ = 1, tunnel_alpha_ = 0, tunnel_radius_ = 1, fade_alpha_ = 1;
  PlayingSound sound_;
};

// Runs down the screen of the dead, in two curtains.
class DrippingBloodOverlay {
 public:
  explicit DrippingBloodOverlay(Sprite sprite) : sprite_(sprite) {}
  void set_sprite(Sprite sprite) { sprite_ = sprite; }
  void set_drip_speed(double speed) { drip_speed_ = std::max(speed, 1.0); }
  void update(double wounds);
  void draw(const Surface& layer) const;

 private:
  Sprite sprite_;
  bool is_active_ = false;
  double front_height_ = 0, back_height_ = 0;
  double drip_speed_ = 0.0055;
};
