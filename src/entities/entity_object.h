#pragma once

#include <string>
#include <utility>

#include "level/placement_flags.h"
#include "runtime/instances.h"

// What map makers wire their levels with. All map entities derive from it.
class EntityObject : public Instance {
  OBJECT(EntityObject, "obj_entity", Instance)
  VARIABLE(std::string, e_name, "")
  VARIABLE(std::string, e_tag, "")
  PLACEMENT_FLAGS
  VARIABLE(bool, e_activated, false)

  // What another entity, a switch or a pickup sets off.
  virtual void entity_activate() { e_activated = !e_activated; }

  // Sets up pictures and sounds from the fields; runs again when a saved game was applied.
  virtual void initialize() {}

  void begin_step() override {
    if (!std::exchange(flags_checked_, true)) flags_check(*this);
  }

 private:
  bool flags_checked_ = false;
};
