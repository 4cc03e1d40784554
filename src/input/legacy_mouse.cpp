/*
 * Turns mouse buttons and the wheel into the trigger and shift handlers of the gamepad object and
 * into weapon changes, but only in the shooter and RPG schemes. A press needs keyboard and mouse
 * to be the device in hand, while holding and releasing are passed on as they are. MousePointing
 * is separate and remembers who leads the cursor.
 */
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
  const bool shoots = scheme == control_scheme::shooter, fights = shoots || scheme == control_scheme::rpg;
  LegacyGamepad& pad = *the<LegacyGamepad>();
  const auto follow = [](HeldInput& input, int button, bool acts, auto press, auto release) {
    input.follow(acts && is_pressed(button), mouse::held(button), mouse::released(button), press, release);
  };
  follow(attack_, mouse::left, fights, [&] { pad.on_right_trigger_pressed(); }, [&] { pad.on_right_trigger_released(); });
  // In the RPG scheme the right button walks.
  follow(teleport_, mouse::right, shoots, [&] { pad.on_left_shift_pressed(); }, [&] { pad.on_left_shift_released(); });
  // Stands after both calls of follow, so that they see the buttons in every scheme.
  if (!fights) return;
  for (CombatSystemObject& weapons : all<CombatSystemObject>()) {
    if (is_pressed(mouse::wheel_down)) weapons.next_weapon();
    if (is_pressed(mouse::wheel_up)) weapons.previous_weapon();
  }
}

void LegacyMouse::forget() {
  attack_.forget();
  teleport_.forget();
}

void MousePointing::update(bool others_lead) {
  // The mouse wins when both lead in one frame; when neither does, the last answer stays.
  if (device_in_hand() == Device::keyboard_and_mouse && (mouse::moved() || mouse::pressed(mouse::any)))
    is_pointing_ = true;
  else if (others_lead)
    is_pointing_ = false;
}
