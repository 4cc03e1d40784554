#include "input/legacy_mouse.h"

#include "core/device_in_hand.h"
#include "core/preferences.h"
#include "input/legacy_gamepad.h"
#include "player/combat_system_object.h"
#include "runtime/pointer.h"

namespace {

// A tap is a click, too, but not one of the mouse.
bool is_pressed(int button) { return device_in_hand() == Device::keyboard_and_mouse && mouse::pressed(button); }

}  // namespace

void LegacyMouse::update() {
  const int scheme = global::config_controls;
  LegacyGamepad& pad = *the<LegacyGamepad>();
  if (scheme == control_scheme::rpg || scheme == control_scheme::shooter) {
    if (is_pressed(mouse::left)) {
      attacks_ = true;
      pad.on_right_trigger_pressed();
    }
    for (CombatSystemObject& weapons : all<CombatSystemObject>()) {
      if (is_pressed(mouse::wheel_down)) weapons.next_weapon();
      if (is_pressed(mouse::wheel_up)) weapons.previous_weapon();
    }
  }
  // In the RPG scheme the right button walks.
  if (scheme == control_scheme::shooter && is_pressed(mouse::right)) {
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
  if (device_in_hand() == Device::keyboard_and_mouse && (mouse::moved() || mouse::pressed(mouse::any)))
    is_pointing_ = true;
  else if (others_lead)
    is_pointing_ = false;
}
