#include "input/legacy_mouse.h"

#include "core/preferences.h"
#include "core/program/gamecontroller_object.h"
#include "input/touch_device.h"
#include "player/combat_system_object.h"
#include "runtime/pointer.h"

namespace {

// A tap is a click, too, but not one of the mouse.
bool is_left_pressed() { return touch::pressed(0) && touch::from_mouse(0); }

}  // namespace

void LegacyMouse::update() {
  const int scheme = global::config_controls;
  LegacyGamepad& pad = *gamecontroller()->legacy_gamepad;
  if (scheme == control_scheme::rpg || scheme == control_scheme::shooter) {
    if (is_left_pressed() && TouchDevice::device_is_free(0)) {
      attacks_ = true;
      pad.on_right_trigger_pressed();
    }
    for (CombatSystemObject& weapons : all<CombatSystemObject>()) {
      if (mouse::pressed(mouse::wheel_down)) weapons.next_weapon();
      if (mouse::pressed(mouse::wheel_up)) weapons.previous_weapon();
    }
  }
  // In the RPG scheme the right button walks.
  if (scheme == control_scheme::shooter && mouse::pressed(mouse::right)) {
    teleports_ = true;
    pad.on_left_shift_pressed();
  }

  if (attacks_ && mouse::released(mouse::left)) {
    attacks_ = false;
    pad.on_right_trigger_released();
  }
  if (teleports_ && mouse::released(mouse::right)) {
    teleports_ = false;
    pad.on_left_shift_released();
  }
}

void MousePointing::update(bool others_lead) {
  const bool used = mouse::moved() || is_left_pressed() || mouse::pressed(mouse::right) ||
                    mouse::pressed(mouse::middle) || mouse::pressed(mouse::side1) || mouse::pressed(mouse::side2);
  if (used)
    is_pointing_ = true;
  else if (others_lead)
    is_pointing_ = false;
}
