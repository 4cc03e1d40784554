#pragma once

#include <string>
#include <vector>

#include "runtime/sound.h"
#include "runtime/sound/heard.h"

// The sound device, in a thread of its own: reading files and waiting for the device never holds up a frame. It may
// be missing, vanish and come back; the game doesn't notice.
namespace loudspeaker {
void start();
void stop();
bool present();  // started, whether or not there is a device at the moment
void follow(Soundscape soundscape);

// Looks whether the files can be played; complaints go to the debug log.
void check(Bus bus, std::vector<std::string> files);
bool checked(Bus bus);
}  // namespace loudspeaker
