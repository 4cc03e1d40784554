#pragma once

#include "runtime/sound.h"
#include "runtime/sound/heard.h"

// The sound device, in a thread of its own: reading files and waiting for the device never holds up a frame. It may
// be missing, vanish and come back; the game doesn't notice.
namespace loudspeaker {
void start();
void stop();
bool present();  // started, whether or not there is a device at the moment
void follow(Soundscape soundscape);
void load(Bus bus, std::vector<std::string> files);
bool loaded(Bus bus);  // also when some of it failed, which is logged
}  // namespace loudspeaker
