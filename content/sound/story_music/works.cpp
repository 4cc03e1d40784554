// The works sleep. Their whistle remembers how the tune began; one night it will know the rest.
#include "piece.h"
#include "sound/kit/sources.h"
#include "sound/kit/voice.h"
#include "tune.h"

namespace sound {

const Pieces works{
    {"music_ambient3", 60, 208, loops, -25, 4.f,
     [](Score& s) {
       constexpr float shift = 48, rest = 100, alarm = 140;
       s.play(drone, melody("a1 48") + moved(slower(tune_bass, 1.5f), shift) + melody("a1 32 g1 36", alarm),
              {0.3f, 0, 0.3f});
       s.play(horns, softer(hint(3, 5, -12) + hint(4, 20, -12) + hint(7, 34, -12), 0.45f), {0.4f, 0.5f, 1.3f});
       s.play(broken_machine, repeated(melody("a1, 1.5 - 6.5"), 8, 12), {0.2f, -0.5f, 0.8f});
       // It asks, as far as it knows. The answer has its chords, and nobody who plays it.
       s.play(strings, softer(slower(hint(remembers::works, shift / 1.5f, -12), 1.5f), 0.6f), {0.6f, -0.2f, 0.8f});
       s.play(trembling_strings, softer(moved(slower(tune_chords, 1.5f), shift), 0.4f), {0.3f, 0.2f, 0.8f, 0.7f});
       // Nothing moves. Somebody breathes behind the boilers.
       s.play(bones, moved(scattered(s.random(), melody("a4 1"), 36, 0.2f, 0.2f, 0.5f), rest), {0.4f, 0, 0.9f, 0.9f});
       for (float beat : {rest + 7, rest + 19, rest + 33})
         s.lay(cry(s.random(), Throat{.pitch = s.random().scaled(90, 200), .breath = 0.7f}, "uou", 2,
                   Curve{{0, 1}, {1, 1.2f}, {2, 0.8f}}, Curve{{0, 0}, {1, 1}, {2, 0}})
                   .low(1400),
               beat, {0.35f, 0.8f * s.random().swing(), 1.2f});
       // Three times the siren lifts its head, each time a little higher.
       s.play(low_pluck, moved(repeated(melody("a1 1 a1, 1 - 1 bb1, 1"), 4, 12), alarm), {0.5f, 0, 0.3f});
       s.play(horns,
              softer(moved(melody("a3 4 bb3 2 a3 6 - 4 c4 4 bb3 2 a3 6 - 4 e4 3 f4 1 e4 4 bb3 2 a3 6"), alarm), 0.5f),
              {0.6f, 0.3f, 1});
     }},
};

}  // namespace sound
