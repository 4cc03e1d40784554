#pragma once

// What the player holds: whatever they used last. The screen belongs to it. On-screen controls are for fingers, and
// texts and hints name the keys or buttons of the device in hand.
enum class Device { keyboard_and_mouse, gamepad, fingers };
Device device_in_hand();
void take_in_hand(Device device);  // told by input/hands.h, which watches all devices
