// The graveyard, and its night of lanterns.
#include "piece.h"
#include "sound/kit/sources.h"
#include "tune.h"

namespace sound {

const Pieces graveyard{
    {"music_graveyard", 56, 144, loops, -24, 4.5f,
     [](Score& s) {
       // They sing for somebody who isn't dead yet. Four times she crosses the meadow; four parts has the piece.
       constexpr float song = 36, stone = 72, sky = 108;
       const Phrase chant =
           melody("a3 2 c4 1 b3 1 a3 4 e3 2 g3 1 f3 1 e3 4 a3 2 c4 1 d4 1 e4 4 d4 1 c4 1 b3 1 g#3 1 a3 4");
       s.play(bell, melody("a3 16 e3 16 - 4 a3 16 a3 16 - 4 a3 18 - 18 a3, 18 e3, 18"), {0.4f, -0.4f, 0.9f});
       s.play(choir, softer(melody("- 4 a3+c4+e4 10 - 4 g3+b3+e4 7 g#3+b3+e4 8"), 0.6f), {0.4f, 0, 1, 0.6f});
       s.play(choir, softer(moved(chant, song), 0.8f), {0.6f, -0.1f, 0.9f});
       s.play(strings, softer(moved(melody("a2+e3 8 e2+b2 8 f2+c3 4 a2+e3 4 e2+b2 4 a2+e3 4"), song), 0.5f),
              {0.5f, 0.2f, 0.7f, 0.4f});
       // What the living sang is heard from the house beyond. It ends where the wind takes it.
       s.play(strings, softer(hint(remembers::graveyard, stone + 4, -5), 0.6f), {0.6f, 0.2f, 0.9f});
       s.play(wet_glass, moved(melody("a3+e4, 4 a3+f4, 4 a3+f4, 4 g#3+e4, 4 a3+f4, 4 g3+c4, 4"), stone + 4),
              {0.4f, -0.2f, 0.8f, 0.5f});
       s.lay(struck(s.random(), iron, 0.4f, 0.5f).low(1500), sky + 12, {0.2f, 0.8f, 1.3f});
       blow_wind(s, 144, 250, 900, 0.28f);
     }},
    {"music_gravelanterns", 60, 90, loops, -24, 4.f,
     [](Score& s) {
       // It plays four times, and then one counts the lanterns.
       const Phrase toy = melody("b5 1 c6 .5 b5 .5 g5 1 a#5 1 f#5 1 g5 1 e5 2 b4 4");
       s.play(music_box, softer(toy + moved(toy, 15, -1) + moved(toy, 30) + moved(toy, 45, 1), 0.6f),
              {0.5f, 0.2f, 0.9f});
       s.play(drone, melody("e2 15 d#2 15 e2 15 f2 16"), {0.25f, 0, 0.3f});
       far_away(s, 90, 11, 0.3f, [](Random& r) { return struck(r, tin, 0.6f, r.between(1.2f, 2)); });
       blow_wind(s, 90, 250, 800, 0.2f);
     }},
};

}  // namespace sound
