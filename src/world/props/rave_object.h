#pragma once

#include "world/props/party.h"

// A hidden party.
class RaveObject : public Instance {
  OBJECT(RaveObject, "obj_rave", Instance)
  VARIABLE_NOT_SAVED(bool, temporal, false)  // it begins by itself, and only once
  PART(Party, party)

  void created() override {
    constexpr double before_all_else = -1000000;
    depth = before_all_else;
    party.light_lamp(*this);
  }
  void draw() override {
    if (party.go_on(*this, temporal) && temporal) destroy();
  }
  void clean_up() override { party.clear_away(); }
};
