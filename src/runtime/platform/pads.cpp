#include "runtime/platform/pads.h"

#include <algorithm>

#include "runtime/machine.h"

namespace picture {
namespace {

struct Match {
  int theirs, ours;
};
constexpr Match buttons[] = {
    {SDL_CONTROLLER_BUTTON_A, gamepad::face1},
    {SDL_CONTROLLER_BUTTON_B, gamepad::face2},
    {SDL_CONTROLLER_BUTTON_X, gamepad::face3},
    {SDL_CONTROLLER_BUTTON_Y, gamepad::face4},
    {SDL_CONTROLLER_BUTTON_LEFTSHOULDER, gamepad::shoulder_left},
    {SDL_CONTROLLER_BUTTON_RIGHTSHOULDER, gamepad::shoulder_right},
    {SDL_CONTROLLER_BUTTON_BACK, gamepad::select},
    {SDL_CONTROLLER_BUTTON_START, gamepad::start},
    {SDL_CONTROLLER_BUTTON_LEFTSTICK, gamepad::stick_left},
    {SDL_CONTROLLER_BUTTON_RIGHTSTICK, gamepad::stick_right},
    {SDL_CONTROLLER_BUTTON_DPAD_UP, gamepad::up},
    {SDL_CONTROLLER_BUTTON_DPAD_DOWN, gamepad::down},
    {SDL_CONTROLLER_BUTTON_DPAD_LEFT, gamepad::left},
    {SDL_CONTROLLER_BUTTON_DPAD_RIGHT, gamepad::right},
};
constexpr Match axes[] = {
    {SDL_CONTROLLER_AXIS_LEFTX, gamepad::left_x},
    {SDL_CONTROLLER_AXIS_LEFTY, gamepad::left_y},
    {SDL_CONTROLLER_AXIS_RIGHTX, gamepad::right_x},
    {SDL_CONTROLLER_AXIS_RIGHTY, gamepad::right_y},
};

template <std::size_t count>
int ours(const Match (&matches)[count], int theirs) {
  const auto found = std::find_if(std::begin(matches), std::end(matches),
                                  [&](const Match& match) { return match.theirs == theirs; });
  return found == std::end(matches) ? -1 : found->ours;
}

double share(int value) { return std::max(-1.0, value / 32767.0); }

}  // namespace

Pads::~Pads() {
  for (Pad& pad : pads_) {
    if (pad.known) SDL_GameControllerClose(pad.known);
    else if (pad.joystick) SDL_JoystickClose(pad.joystick);
  }
}

int Pads::slot_of(SDL_JoystickID id) const {
  for (int slot = 0; slot < gamepad::slots; ++slot)
    if (pads_[slot].joystick && SDL_JoystickInstanceID(pads_[slot].joystick) == id) return slot;
  return -1;
}

void Pads::found(int device) {
  if (slot_of(SDL_JoystickGetDeviceInstanceID(device)) >= 0) return;
  const auto free = std::find_if(pads_.begin(), pads_.end(), [](const Pad& pad) { return !pad.joystick; });
  if (free == pads_.end()) return;
  const char* own_name = SDL_JoystickNameForIndex(device);
  if (SDL_IsGameController(device) && !gamepad::is_generic(own_name ? own_name : "")) {
    free->known = SDL_GameControllerOpen(device);
    free->joystick = free->known ? SDL_GameControllerGetJoystick(free->known) : nullptr;
  } else {
    free->joystick = SDL_JoystickOpen(device);
  }
  if (!free->joystick) return;
  const char* name = free->known ? SDL_GameControllerName(free->known) : SDL_JoystickName(free->joystick);
  machine::input::pad_found(int(free - pads_.begin()), name ? name : "");
}

void Pads::lost(SDL_JoystickID id) {
  const int slot = slot_of(id);
  if (slot < 0) return;
  Pad& pad = pads_[slot];
  if (pad.known) SDL_GameControllerClose(pad.known);
  else SDL_JoystickClose(pad.joystick);
  pad = Pad();
  machine::input::pad_lost(slot);
}

// Known models say everything twice; their plain events are left out.
int Pads::slot_of_unknown(SDL_JoystickID id) const {
  const int slot = slot_of(id);
  return slot >= 0 && !pads_[slot].known ? slot : -1;
}

std::optional<Pads::Press> Pads::press_in(const SDL_Event& event) const {
  Press press{-1, -1, event.type == SDL_CONTROLLERBUTTONDOWN || event.type == SDL_JOYBUTTONDOWN};
  if (press.down || event.type == SDL_CONTROLLERBUTTONUP || event.type == SDL_JOYBUTTONUP) {
    const bool known = event.type == SDL_CONTROLLERBUTTONDOWN || event.type == SDL_CONTROLLERBUTTONUP;
    press.slot = known ? slot_of(event.cbutton.which) : slot_of_unknown(event.jbutton.which);
    press.button = known ? ours(buttons, event.cbutton.button) : event.jbutton.button;
  }
  return press.slot >= 0 && press.button >= 0 ? std::optional(press) : std::nullopt;
}

std::optional<bool> Pads::answer_in(const SDL_Event& event) const {
  const auto press = press_in(event);
  if (!press || !press->down) return std::nullopt;
  switch (gamepad::usual_button(gamepad::description(press->slot), press->button)) {
    case gamepad::face1:
    case gamepad::start: return true;
    case gamepad::face2: return false;
    default: return std::nullopt;
  }
}

void Pads::handle(const SDL_Event& event) {
  if (const auto press = press_in(event)) return machine::input::pad_button(press->slot, press->button, press->down);
  switch (event.type) {
    case SDL_JOYDEVICEADDED: found(event.jdevice.which); break;  // also those that are there at the start
    case SDL_JOYDEVICEREMOVED: lost(event.jdevice.which); break;
    case SDL_CONTROLLERAXISMOTION: {
      const int slot = slot_of(event.caxis.which);
      const double value = share(event.caxis.value);
      if (const int axis = ours(axes, event.caxis.axis); axis >= 0)
        machine::input::pad_axis(slot, axis, value);
      else
        machine::input::pad_button(slot, event.caxis.axis == SDL_CONTROLLER_AXIS_TRIGGERLEFT ? gamepad::trigger_left
                                                                                            : gamepad::trigger_right,
                                   value >= 0.5);
      break;
    }
    case SDL_JOYAXISMOTION:
      machine::input::pad_axis(slot_of_unknown(event.jaxis.which), event.jaxis.axis, share(event.jaxis.value));
      break;
    case SDL_JOYHATMOTION:
      if (event.jhat.hat == 0) machine::input::pad_hat(slot_of_unknown(event.jhat.which), event.jhat.value);
      break;
    default: break;
  }
}

void Pads::light(int slot, Color color) {
  if (slot < 0 || slot >= gamepad::slots || !pads_[slot].joystick) return;
  SDL_JoystickSetLED(pads_[slot].joystick, Uint8(color::red_of(color)), Uint8(color::green_of(color)),
                     Uint8(color::blue_of(color)));
}

}  // namespace picture
