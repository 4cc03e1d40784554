#pragma once

#include "runtime/value.h"

// What a blow or a shot does to a body, before its own resistance.
struct CharacterDamage {
  double physical = 0, mental = 0, toxic = 0;
  double stun_chance = 0;    // percent
  double stun_duration = 0;  // seconds
};

// From the members "damage" and "stun" of a record; what isn't there does nothing.
CharacterDamage read_damage(const Value& record);
