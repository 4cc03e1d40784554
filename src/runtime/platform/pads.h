#pragma once

#include <SDL.h>

#include <array>

#include "runtime/gamepad.h"
#include "runtime/platform/window.h"

namespace picture {

// Gamepads in their slots. Known models speak in the buttons of gamepad.h; others have their own buttons in the
// order in which they come, and a hat.
struct Window::Pads {
  ~Pads();
  void handle(const SDL_Event& event);
  void light(int slot, Color color);

 private:
  struct Pad {
    SDL_GameController* known = nullptr;
    SDL_Joystick* joystick = nullptr;
  };
  int slot_of(SDL_JoystickID id) const;
  void found(int device);
  void lost(SDL_JoystickID id);
  std::array<Pad, gamepad::slots> pads_;
};

}  // namespace picture
