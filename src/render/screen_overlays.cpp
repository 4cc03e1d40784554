#include "render/screen_overlays.h"

#include <cmath>
#include <numbers>

#include "core/game_time.h"
#include "player/globals_player.h"
#include "runtime/draw.h"
#include "runtime/numbers.h"
#include "runtime/surface.h"

double HealthLimits::severity(double health) const {
  if (health <= health_min) return 1;
  return health > health_max ? 0 : (health_max - health) / (health_max - health_min);
}

void LegacyHealthOverlay::draw() const {
  if (alpha() <= 0) return;
  // The picture is laid on white first: multiplied with the screen, white changes nothing.
  static Surface tint;
  if (!tint.exists()) tint = Surface(320, 240);
  {
    const Surface::Target target(tint);
    draw::clear(color::white);
    draw::sprite(sprite, 0, 0, 0, {.alpha = alpha()});
  }
  const draw::Keep keep;
  draw::set_blend(draw::Blend::multiply);
  tint.draw(0, 0);
}

void LegacyAgonyPulse::beat() {
  cosinus += 0.15 * frame_units();
  if (cosinus >= 2 * std::numbers::pi) cosinus = 0;
}

void LegacyAgonyPulse::progress(bool alive) {
  const bool agony = health_current <= health_max;
  if (agony) {
    if (mode == 0) {
      if (alive)
        beat();
      else
        mode = 1;
    } else {
      if (cosinus > 0) beat();
      if (alive) mode = 0;
    }
    scale = (std::cos(cosinus) + 1) / 20;
    const double depth_of_agony = (health_current - health_min) / (health_max - health_min);
    defscale = clamped(lerp(scale_min, scale_max, depth_of_agony), scale_min, scale_max);
  }
  ease(alpha, agony ? maxalpha : 0, 0.1);
}

void LegacyAgonyPulse::draw(double x, double y) const {
  if (alpha <= 0) return;
  const double size = defscale + scale;
  draw::sprite(sprite, 0, x, y, {.xscale = size, .yscale = size, .tint = color, .alpha = alpha});
}
