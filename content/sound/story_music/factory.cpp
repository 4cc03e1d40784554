// The factory: whoever works here works to a beat, and has a song for it.
#include "piece.h"
#include "tune.h"

namespace sound {

const Pieces factory{
    {"music_factory", 96, 192, loops, -24, 2.6f,
     [](Score& s) {
       constexpr float song = 32, louder = 96, all_of_it = 128, shift_ends = 160;
       const Phrase work = melody(
           "c#3 1.5 e3 .5 f#3 1 e3 1 c#3 3 - 1 c#3 1.5 e3 .5 f#3 1 g#3 1 f#3 3 - 1 "
           "b3 1 g#3 1 f#3 1 e3 1 f#3 1 e3 1 c#3 2 b2 1 c#3 1 e3 1 f#3 1 c#3 3 - 1");
       // The beat never rests: that is what they rock to, until somebody stops the wheel.
       const Phrase beat = rhythm("x.......x.......");
       s.play(heartbeat, repeated(beat, 4, 40) + moved(softer(repeated(beat, 4, 8), 0.5f), shift_ends),
              {0.6f, 0, 0.1f});
       s.play(
           steam,
           repeated(rhythm("x.......o......."), 4, 40) + moved(repeated(rhythm("o..............."), 4, 8), shift_ends),
           {0.6f, -0.6f, 0.4f});
       s.play(anvil, repeated(rhythm("......o.....o..."), 8, 20), {0.5f, 0.6f, 0.7f});
       s.play(broken_machine, repeated(melody("c#2 7 - 1 c#2 7 - 1 d2 7 - 1 c#2 7 - 1"), 32, 4),
              {0.45f, 0, 0.3f, 0.4f});
       s.play(broken_machine, moved(melody("c#2 15 - 1 c#2 15"), all_of_it), {0.35f, 0, 0.3f});
       s.play(choir, softer(moved(work, song), 0.75f) + softer(moved(work, louder), 1), {1, -0.2f, 0.5f, 0.3f});
       s.play(horns, softer(moved(repeated(melody("c#3+g#3! 1 - 7"), 8, 4), louder), 0.8f), {0.4f, 0.4f, 0.6f});
       // Three notes, seven, all: the whistle has had a long time to practise. Only the house round it is wrong.
       s.play(horns,
              softer(hint(3, 12, -13) + hint(3, 24, -13), 0.6f) + softer(hint(7, 72, -13) + hint(7, 84, -13), 0.7f) +
                  softer(hint(remembers::factory, all_of_it, -13), 0.85f),
              {0.8f, 0.1f, 0.7f});
     }},
};

}  // namespace sound
