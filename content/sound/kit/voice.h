// Throats: a pulse from the larynx, breath, and the mouth that shapes both.
// Words are written in letters, so that people mutter and monsters cry by one rule.
#pragma once

#include "signal.h"

#include <string_view>

namespace sound {

struct Throat {
  float pitch = 210;     // of calm speech
  float size = 1.f;      // 1 is a grown woman; smaller throats sound higher, larger ones like beasts
  float breath = 0.15f;  // share of air in the tone, 1 whispers
  float rough = 0.05f;   // how unevenly the larynx beats, above 0.5 it growls
  float press = 0.5f;    // soft and round (0) or hard and bright (1)
  float shake = 0.02f;   // trembling of the pitch
  float pace = 1.f;      // larger is faster
};

// Vowels a e i o u and x (as in "the"); m n l r w y; s S f h z v k t p b d g.
// ":" lengthens the letter before it, "'" stresses the next one, "," is a short and "." a long rest,
// "!" is a laugh's push of air. The melody bends the pitch over the line: 1 is the throat's own.
Signal say(Random& random, const Throat& throat, std::string_view letters, const Curve& melody = 1.f);

// One long sound on gliding vowels, for cries. The melody is in seconds.
Signal cry(Random& random, const Throat& throat, std::string_view vowels, float seconds, const Curve& melody,
           const Curve& loudness);

}  // namespace sound
