#pragma once

#include <SDL.h>

#include <array>
#include <optional>

#include "runtime/color.h"
#include "runtime/gamepad.h"

namespace picture {

// Gamepads in their slots. Known models speak in the buttons of gamepad.h; others have their own buttons in the
// order in which they come, and a hat.
class Pads {
 public:
  Pads() = default;
  ~Pads();
  Pads(const Pads&) = delete;
  Pads& operator=(const Pads&) = delete;

  void handle(const SDL_Event& event);
  std::optional<bool> answer_in(const SDL_Event& event) const;  // yes or no
  void light(int slot, Color color);

 private:
  struct Pad {
    SDL_GameController* known = nullptr;
    SDL_Joystick* joystick = nullptr;
  };
  struct Press {
    int slot, button;
    bool down;
  };
  int slot_of(SDL_JoystickID id) const;
  int slot_of_unknown(SDL_JoystickID id) const;
  std::optional<Press> press_in(const SDL_Event& event) const;  // or the end of one
  void found(int device);
  void lost(SDL_JoystickID id);
  std::array<Pad, gamepad::slots> pads_;
};

}  // namespace picture
