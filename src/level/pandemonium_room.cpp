#include "level/level_start.h"
#include "render/light_custom_object.h"
#include "runtime/numbers.h"
#include "runtime/room.h"

namespace {

// Every light of hell breathes at a pace of its own: how a colour does is told here, unless the room says it of a light.
struct Breath {
  int color;
  double size;
  double slowest, quickest;             // opacity in a unit
  double least_lowest, greatest_lowest;  // how dark it becomes
};
constexpr Breath breaths[] = {
    {0xffffff, 1.8, 0.03, 0.05, 0.5, 0.7},
    {0xffffff, 1, 0.03, 0.05, 0.15, 0.5},
    {0xff0000, 1.8, 0.025, 0.05, 0.15, 0.5},  // blue
    {0x0000ff, 1.8, 0.01, 0.05, 0.15, 0.5},   // red
};

void breathe(LightCustomObject& light) {
  light.lightCustom_pulse = true;
  if (light.lightCustom_pulseSpeed != 0) return;
  for (const Breath& breath : breaths) {
    if (light.lightCustom_color != breath.color || light.lightCustom_sizeX != breath.size) continue;
    light.lightCustom_pulseSpeed = chance::real(breath.slowest, breath.quickest);
    light.lightCustom_alpha = chance::real(0, 1);
    light.lightCustom_minAlpha = chance::real(breath.least_lowest, breath.greatest_lowest);
  }
}

}  // namespace

ROOM_CREATION(rm_level_pandemonium) {
  begin_level();
  for (LightCustomObject& light : all<LightCustomObject>()) breathe(light);
}
