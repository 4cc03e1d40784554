/*
 * A button that opens the workshop's room, takes its image number from whether it is pointed at,
 * and is inactive while a gamepad is the device in hand.
 */
#include "custommap/workshop/workshop_button_object.h"

#include "core/device_in_hand.h"
#include "level/room_changes.h"
#include "runtime/sound.h"

void WorkshopButtonObject::step() {
  ScreenButtonObject::step();
  image_index = pointed_at();
}

bool WorkshopButtonObject::is_active() const {
  return device_in_hand() != Device::gamepad && ScreenButtonObject::is_active();
}

void WorkshopButtonObject::pressed() {
  sound::play("snd_menu_beep");
  suppress_room_goto("rm_menu_workshop");
}
