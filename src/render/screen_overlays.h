#pragma once

#include "runtime/asset.h"
#include "runtime/color.h"

// Between which values a meter is critical.
struct HealthLimits {
  double health_min, health_max;

  void set_health_limits(double lowest, double highest) { *this = {lowest, highest}; }
  double severity(double health) const;  // 1 at the lower bound, 0 above the upper one
};

// A tint over the whole screen that deepens as a meter falls.
class LegacyHealthOverlay : public HealthLimits {
 public:
  LegacyHealthOverlay(Sprite sprite, double health_min, double health_max)
      : HealthLimits{health_min, health_max}, sprite(sprite) {}

  void setup(double health) { health_current = health; }
  double alpha() const { return severity(health_current); }
  void draw() const;

  Sprite sprite;
  double health_current = 100;
};

// A sign in the middle of the screen that beats like a heart while a meter is critical.
class LegacyAgonyPulse {
 public:
  LegacyAgonyPulse(Sprite sprite, Color color, double health_min, double health_max, double maxalpha)
      : sprite(sprite), color(color), health_min(health_min), health_max(health_max), maxalpha(maxalpha) {}

  void setup(double health) { health_current = health; }
  void progress(bool alive);
  void draw(double x = 160, double y = 120) const;

  Sprite sprite;
  Color color;
  double health_min, health_max, maxalpha;
  double health_current = 100;
  int mode = 0;        // 0 beats, 1 lets the last beat end after a death
  double cosinus = 0;  // where it is in the beat, radians
  double scale = 0, defscale = -1;
  double scale_min = 0.65, scale_max = 0.85;
  double alpha = 0;

 private:
  void beat();
};
