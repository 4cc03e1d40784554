#include "render/light_custom_object.h"

#include "core/game_time.h"

void LightCustomObject::step() {
  if (lightCustom_pulse) {
    const bool at_the_end = lightCustom_fadeIn ? lightCustom_alpha >= 1 : lightCustom_alpha <= lightCustom_minAlpha;
    if (at_the_end)
      lightCustom_fadeIn = !lightCustom_fadeIn;
    else
      lightCustom_alpha += (lightCustom_fadeIn ? 1 : -1) * lightCustom_pulseSpeed * frame_units();
  }
  if (lightCustom_rotation) {
    lightCustom_angle += (lightCustom_directionRight ? -1 : 1) * lightCustom_rotationSpeed * frame_units();
    if (lightCustom_angle >= 360)
      lightCustom_angle = 0;
    else if (lightCustom_angle < 0)
      lightCustom_angle = 360;
  }
}
