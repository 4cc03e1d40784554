#pragma once

#include "runtime/sound.h"

struct MonsterAttack;

// What tells one kind of monster from another.
struct MonsterKind {
  double health = 100;

  double sight = 0;    // pixels; the flashlight doubles them
  double forget = 0;   // units without sight of the player until it gives up
  double speed = 0;    // pixels per unit while it chases, half of it while it wanders

  double range = 0;    // pixels between the bodies at which it strikes
  const MonsterAttack* attack = nullptr;
  bool attacks_infected = false;

  const char* pictures = "";  // what their names share: "spr_" + this + "RStay" …
  Sound alert, pain, death;
};

namespace monster_kinds {
extern const MonsterKind none, wandering, howling, horror, impendent, flyingwraith, wraith, nightmare, nightmarish,
    exhausted, exhausted_claudia, exhausted_dismas, exhausted_gestas, lost, phantom;
}
