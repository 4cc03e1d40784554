#pragma once

// How the loop drives what runtime/sound.h plays.
namespace mixer {
void start(bool with_device);
void stop();
void pass_time(double seconds);
void hand_over();  // to the device, at the end of a frame
}  // namespace mixer
