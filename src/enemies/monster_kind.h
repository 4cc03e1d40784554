#pragma once

#include "enemies/enemy_base_object.h"

struct MonsterAttack;

// How the pictures of a monster are named: "spr_", its own name, and one of these for each cell of the table.
using CellNames = std::array<std::array<const char*, 2>, std::tuple_size_v<SpriteTable>>;

// What tells one kind of monster from another.
struct MonsterKind {
  double health = 100;
  double sight = 0;   // pixels; the flashlight doubles them
  double forget = 0;  // units without sight of the player until it gives up
  double speed = 0;   // pixels per unit while it chases, half of it while it wanders

  double range = 0;  // pixels between the bodies at which it strikes
  const MonsterAttack* attack = nullptr;
  bool unstoppable = false;  // neither an infection nor a teleport nor a closing door stops it

  const char* pictures = "";
  const CellNames* cells = nullptr;
  Sound alert, pain, death;

  SpriteTable sprites() const;
};

namespace monster_kinds {
extern const MonsterKind none, wandering, howling, horror, impendent, flyingwraith, wraith, nightmare, nightmarish,
    exhausted, exhausted_claudia, exhausted_dismas, exhausted_gestas, lost, phantom, lantern;
}
