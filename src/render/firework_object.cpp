#include "render/firework_object.h"

#include <algorithm>

#include "core/game_time.h"
#include "runtime/numbers.h"
#include "runtime/sound.h"

void FireworkObject::created() {
  constexpr int colors[] = {0xff0000, 0x0000ff, 0x00ff00, 0x00ffff, 0x40a0ff};
  firework_color = chance::choose(colors);
  sound::play("sound_FX_fireworkBlast");
}

void FireworkObject::step() {
  constexpr double brightness[] = {0.5, 0.7, 0.8, 0.9, 1, 1, 1, 0.9, 0.8, 0.5, 0.25};
  image_indexx += frame_units();
  const int age = std::max(0, whole_of(image_indexx));
  if (age < std::ssize(brightness))
    firework_alpha = brightness[age];
  else
    destroy();
}
