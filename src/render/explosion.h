#pragma once

#include "runtime/instance.h"
#include "runtime/sound.h"

// How something blows up.
struct Explosion {
  double damage = 90;      // to a player within reach
  bool by_player = false;  // the player answers for the dead
  double power = 1;        // its reach grows with the root of it
  bool staged = false;     // a map may hurt with it whom a scene holds
  Emitter emitter;         // where it is heard; everywhere without one
};

// Tears apart whoever is near, and leaves a crater:
//
//   part_explosion(*this, {.by_player = true, .emitter = e_temp_emitter});
//
// Whoever blows up may be among those who are gone afterwards.
void part_explosion(Instance& center, const Explosion& explosion = {});
