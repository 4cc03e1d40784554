#include "core/audio_controller.h"

void AudioController::progress() {}
void AudioController::clear() {}

AudioController& audio_controller() {
  static AudioController controller;
  return controller;
}
