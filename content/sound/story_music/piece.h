// A piece of the story's music, and the air round it.
#pragma once

#include <functional>
#include <vector>

#include "sound/kit/score.h"
#include "sound/kit/tape.h"

namespace sound {

struct Piece {
  const char* name;
  float tempo;
  float beats;
  Score::End end;
  float level;
  float hall;
  std::function<void(Score&)> write;
};
using Pieces = std::vector<Piece>;

constexpr auto loops = Score::End::loops;
constexpr auto rings_out = Score::End::rings_out;

// A file for each group; the build makes them side by side.
extern const Pieces menus, evening, mansion, works, underground, graveyard, factory, hell, organ_hall, people, endings,
    credits;

// It never stops wholly, and no gust is like the one before.
void blow_wind(Score& score, float beats, float low, float high, float gain);
// Something far away that one would rather not name.
void far_away(Score& score, float beats, int times, float gain, const std::function<Signal(Random&)>& make);

}  // namespace sound
