#pragma once

#include <optional>

#include "entities/core/job_entity.h"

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
  void entity_dojob() override;

 private:
  std::optional<int> code() const;  // none: nothing to check
  std::optional<int> named_code() const;
  bool holds(int code) const;
};
