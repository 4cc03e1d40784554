#include <optional>

#include "core/hands_now.h"
#include "core/lower_case.h"
#include "core/message_box.h"
#include "core/screens.h"
#include "entities/core/digits.h"
#include "entities/core/job_entity.h"
#include "entities/data/key_codes.h"
#include "entities/targets.h"
#include "runtime/characters.h"
#include "runtime/gamepad.h"
#include "runtime/keyboard.h"
#include "runtime/numbers.h"
#include "runtime/pointer.h"

namespace {

using Question = bool (*)(int code);

bool wheel_turned(int code) {
  return (code == wheel_up_code && mouse::pressed(mouse::wheel_up)) ||
         (code == wheel_down_code && mouse::pressed(mouse::wheel_down));
}

int button(int code) { return code - first_pad_code; }
bool pad_code_is_for_level(int code) { return pad_is_for_level(button(code)); }

struct Check {
  const char* device;
  Question is_meant;  // and not for a menu that lay before the level
  Question holds;
};
constexpr Check checks[] = {
    {"keyboard", is_for_level, keyboard::held},
    {"keyboard", is_for_level, keyboard::pressed},
    {"keyboard", is_for_level, keyboard::released},
    {"mouse", mouse_is_for_level, mouse::held},
    {"mouse", mouse_is_for_level, [](int code) { return mouse::pressed(code) || wheel_turned(code); }},
    {"mouse", mouse_is_for_level, [](int code) { return mouse::released(code) || wheel_turned(code); }},
    {"gamepad", pad_code_is_for_level, [](int code) { return gamepad::held(pad_that_counts(), button(code)); }},
    {"gamepad", pad_code_is_for_level, [](int code) { return gamepad::pressed(pad_that_counts(), button(code)); }},
    {"gamepad", pad_code_is_for_level, [](int code) { return gamepad::released(pad_that_counts(), button(code)); }},
};

const Check* check_of(int type) { return type >= 0 && type < int{std::size(checks)} ? &checks[type] : nullptr; }

// Fires its target while a key or button is held, or as it goes down or up.
class KeycheckEntity : public JobEntity {
  OBJECT(KeycheckEntity, "ent_keycheck", JobEntity)
  SHARED_FIELDS(target, sorting, one_shot)
  VARIABLE(Value, e_check_key, "vk_nokey")   // a name, a character, or a code
  VARIABLE(bool, e_check_raw, false)         // it is a code, also as a text
  VARIABLE(int, e_check_type, 0)             // 0 held, 1 pressed, 2 released; 3 to 5 the mouse, 6 to 8 the gamepad
  VARIABLE(bool, e_check_inverse, false)     // fires while that is not so

  KeycheckEntity() { e_disable = false; }

 protected:
  void entity_dojob() override {
    const std::optional<int> checked = code();
    if (checked && holds(*checked) != e_check_inverse) entity_target_activation(*this, e_target);
  }

 private:
  // None where there is nothing to check.
  std::optional<int> code() const {
    if (!e_check_key.is_text()) return e_check_key.whole();
    const std::string& key = e_check_key.as_text();
    if (key.empty()) return {};
    if (e_check_raw) {
      const std::optional<double> digits = number_of_digits(key);
      return digits ? std::optional(whole_of(*digits)) : std::nullopt;
    }
    const std::u32string characters = characters_of(key);
    return characters.size() == 1 ? static_cast<int>(upper_case(characters.front())) : named_code();
  }

  std::optional<int> named_code() const {
    const std::string key = lower_case(e_check_key.as_text());
    const Check* check = check_of(e_check_type);
    if (check && check->device == std::string_view("gamepad") && pad_that_counts() == no_pad) return {};
    const Record* codes = check ? global::keycodes_map.as_record()->get(check->device).as_record() : nullptr;
    if (const Value* code = codes ? codes->find(key) : nullptr) return code->whole();
    report_recoverable_fault("ERROR! There is no such keycode as \"" + e_check_key.as_text() +
                             "\" , please check Entity Keycheck on position x: " + text_of(x) + "; y: " + text_of(y));
    return {};
  }

  bool holds(int code) const {
    const Check* check = check_of(e_check_type);
    return check && check->is_meant(code) && check->holds(code);
  }
};

}  // namespace
