#include "entities/data/key_codes.h"

#include "core/hands_now.h"
#include "runtime/gamepad.h"
#include "runtime/keyboard.h"
#include "runtime/pointer.h"

Value key_codes() {
  const Value devices = Value::record();
  const auto device = [&](const char* name) -> Record& {
    return *((*devices.as_record())[name] = Value::record()).as_record();
  };

  Record& keys = device("keyboard");
  for (const auto& [name, code] : key::names()) {
    keys[name] = code;
    keys["vk_" + name] = code;
  }
  keys["vk_nokey"] = key::none;

  Record& buttons = device("mouse");
  int code = mouse::left;
  for (const char* name : mouse::names) buttons[name] = code++;
  buttons["wheel_up"] = wheel_up_code;
  buttons["wheel_down"] = wheel_down_code;

  Record& pad = device("gamepad");
  code = first_pad_code;
  for (const char* name : gamepad::names) pad[name] = code++;
  for (Record* record : {&keys, &buttons, &pad, devices.as_record()}) record->lock();
  return devices;
}
