// The mansion: behind some wall they still dance. One listens, and then it is only the clock.
#include "piece.h"
#include "sound/kit/sources.h"
#include "tune.h"

namespace sound {

namespace {

// The band remembers how the tune begins, and makes up the rest so that nobody has to stop.
const Phrase dance = melody(
    "a4 2 bb4 1 a4 2 f4 1 e4 2 f4 1 d4 3 bb4 2 c5 1 bb4 2 g4 1 f4 2 g4 1 e4 3 "
    "d5 2 c5 1 bb4 2 f4 1 a4 2 g4 1 f4 3 g4 1 a4 1 bb4 1 a4 1 g4 1 e4 1 f4 2 e4 1 d4 3");

}  // namespace

const Pieces mansion{
    {"music_ambient1", 88, 228, loops, -25, 4.f,
     [](Score& s) {
       constexpr float guests = sixteen_turns, alone = 2 * sixteen_turns + 12, toy = 3 * sixteen_turns,
                       last = 4 * sixteen_turns + 6, wall = 1500;
       const Phrase beginning(dance.begin(), dance.begin() + remembers::mansion);
       s.play(rim, softer(repeated(rhythm("x.....", 0.5f), 3, 76), 0.4f), {0.35f, 0.5f, 0.3f});
       s.play(low_pluck, moved(waltz_bass, 12) + moved(waltz_bass, guests + 12), {0.6f, -0.1f, 0.9f, 0, wall});
       s.play(old_piano, softer(moved(waltz_bars, 12), 0.5f) + softer(moved(waltz_bars, guests + 12), 0.6f),
              {0.5f, -0.3f, 0.9f, 0, wall});
       s.play(old_piano, moved(beginning, 36) + moved(dance, guests + 12), {0.8f, -0.2f, 0.9f, 0, wall});
       s.play(strings, softer(moved(dance, guests + 12, -12), 0.45f), {0.4f, 0.3f, 0.9f, 0.3f});
       // Nobody is there. Something heavy is moved on the floor above.
       s.play(drone, moved(melody("d2, 35 bb1, 23 a1, 20"), alone), {0.4f, 0, 0.3f});
       s.lay(struck(s.random(), iron, 0.4f, 0.3f).low(1200), alone + 9, {0.35f, -0.7f, 1.2f});
       s.lay(through(ticks(s.random(), 1.6f, 30), s.random(), board, 0.6f).low(1200), alone + 17, {0.5f, 0.7f, 1.1f});
       // In some child's room the same dance is wound up, too slowly to dance to it.
       s.play(music_box, softer(moved(slower(Phrase(dance.begin(), dance.begin() + 14), 2), toy, 12), 0.45f),
              {0.55f, 0.4f, 1});
       s.play(trembling_strings, softer(moved(melody("d4+a4 12 d4+bb4 12 d4+g4 12 c#4+g4 10"), toy), 0.5f),
              {0.3f, -0.2f, 0.8f, 0.7f});
       s.play(old_piano, softer(moved(Phrase(dance.begin(), dance.begin() + 3), last), 0.8f),
              {0.7f, -0.2f, 0.9f, 0, wall});
     }},
};

}  // namespace sound
