#include "render/torch.h"

#include <algorithm>
#include <cmath>

#include "core/game_time.h"
#include "effects/legacy_particles.h"
#include "runtime/numbers.h"

void Torch::begin(Instance& prop) {
  PropLight::begin(prop);
  id = prop;
  if (!is_destroyed) frame_current = any_flame();
}

// The last frame is the one without a flame.
double Torch::any_flame() const { return chance::whole(0, std::max(frame_number - 1, 0)); }

void Torch::update() {
  go_along();
  if (is_destroyed) {
    if (frame_current < frame_number) destroy();
    return;
  }
  if (Instance* owner = id.instance()) crackle.play(*owner, audio_emitter, sound);
  if (frame_number > 0) frame_current = std::fmod(frame_current + 0.5 * world_units(), frame_number);
}

void Torch::destroy() {
  global::partsystem.emit(x, y, pt_smoke_up_small, 8, color::gray);
  sound::play_on(audio_emitter, "sound_FX_torchTable", {.priority = 7});
  set_destroyed();
}

void Torch::light_up() {
  is_destroyed = false;
  frame_current = any_flame();
  global::partsystem.emit(x, y, pt_smoke_up_small, 8, color_light);
  sound::play_on(audio_emitter, "sound_FX_torchOff", {.priority = 7});
}

void Torch::set_destroyed() {
  crackle.stop();
  frame_current = frame_number;
  is_destroyed = true;
}
