// The first evening and the last: a wood, a warm house, a feast, and the same house in the dark.
#include "piece.h"
#include "sound/kit/sources.h"
#include "tune.h"

namespace sound {

namespace {

// The way home, in the steps of somebody who knows it.
const Phrase way =
    melody("d4 1 a4 2 g4 1 f4 3 - 1 e4 1 g4 2 f4 1 d4 3 - 1 c4 1 f4 2 e4 1 a4 3 - 1 g4 1 f4 1 e4 1 c#4 1 d4 3 - 1");
const Phrase way_bass = melody("d2 4 bb1 4 c2 4 d2 4 f2 4 d2 4 a1 4 d2 4");
const Phrase way_fifths = melody("d3+a3 4 bb2+f3 4 c3+g3 4 d3+a3 4 f3+c4 4 d3+a3 4 c#3+a3 4 d3+a3 4");

// What one hums while the soup gets warm: F major, and nothing is wrong yet.
const Phrase supper = melody(
    "c5 1 a4 1 bb4 1 g4 1 a4 3 - 1 bb4 1 g4 1 a4 1 f4 1 g4 3 - 1 c5 1 a4 1 d5 2 c5 2 bb4 1 a4 1 g4 1 a4 1 bb4 1 e4 1 "
    "f4 3 - 1");
const Phrase supper_bass = melody("f2 2 c3 2 f2 2 c3 2 g2 2 d3 2 c2 2 g2 2 f2 2 bb2 2 f2 2 c3 2 c2 2 g2 2 f2 2 c3 2");
const Phrase supper_chords = melody("a3+c4 4 a3+c4 4 g3+bb3 4 g3+c4 4 a3+c4 2 bb3+d4 2 a3+c4 4 g3+bb3 4 a3+c4 4");

}  // namespace

const Pieces evening{
    {"music_intro", 62, 128, loops, -24, 3.6f,
     [](Score& s) {
       constexpr float walking = 32, trees = 64, snow = 96;
       s.play(drone, melody("d2 33"), {0.2f, 0, 0.3f});
       s.play(piano, softer(hint(remembers::wood, 4) + hint(remembers::wood, 20), 0.8f), {0.6f, 0.1f, 0.8f});
       s.play(wet_glass, melody("- 10 a5, 6 - 10 f5, 5"), {0.3f, 0.5f, 0.9f});
       s.play(piano, softer(moved(way, walking), 0.8f), {0.6f, 0.1f, 0.7f});
       s.play(low_pluck, softer(moved(way_bass, walking) + moved(way_bass, trees), 0.8f), {0.6f, 0, 0.3f});
       s.play(strings, softer(moved(way_fifths, walking), 0.4f) + softer(moved(way_fifths, trees), 0.55f),
              {0.45f, -0.2f, 0.7f, 0.6f});
       s.play(strings, softer(moved(way, trees), 0.7f), {0.6f, 0.2f, 0.7f});
       s.play(wet_glass, moved(melody("a5, 4 f5, 4 g5, 4 f5, 4 a5, 4 a5, 4 e5, 4 f5, 4"), trees), {0.3f, 0.5f, 0.9f});
       // It only snows. Somewhere a branch gives way.
       s.lay(shards(s.random(), wood, 6, 0.3f, 0.7f).low(1400), snow + 9, {0.3f, -0.7f, 1.3f});
       s.play(piano, softer(hint(remembers::wood, snow + 24), 0.5f), {0.6f, 0.1f, 1.2f});
       blow_wind(s, 128, 180, 600, 0.22f);
     }},
    {"music_intro2", 70, 128, loops, -24, 2.6f,
     [](Score& s) {
       constexpr float keys = 32, together = 64, clock = 96;
       s.play(soft_pluck, softer(supper, 0.9f), {0.7f, 0.2f, 0.4f});
       s.play(low_pluck, softer(supper_bass + moved(supper_bass, together), 0.7f), {0.6f, -0.1f, 0.2f});
       s.play(strings, softer(supper_chords, 0.25f) + softer(moved(supper_chords, together), 0.5f),
              {0.5f, -0.3f, 0.6f, 0.6f});
       // Somebody tries it on the piano, and breaks off, each time.
       s.play(piano,
              softer(hint(remembers::house, keys + 2) + hint(remembers::house, keys + 13), 0.8f) +
                  softer(hint(remembers::house - 1, keys + 24), 0.7f),
              {0.6f, 0.3f, 0.7f});
       s.play(strings, moved(softer(melody("d3+a3 12 c3+a3 11 d3+f3 9"), 0.45f), keys), {0.45f, -0.2f, 0.7f, 0.6f});
       s.play(flute, softer(moved(supper, together), 0.7f), {0.6f, 0.1f, 0.5f});
       s.play(soft_pluck, moved(broken(supper_chords, 1, 0.35f, 12), together), {0.45f, 0.4f, 0.4f});
       // Then nobody hums, and one hears how quiet a house can be.
       s.play(rim, softer(repeated(rhythm("x...o...", 0.5f), 4, 32), 0.4f), {0.35f, 0.5f, 0.3f});
       s.play(heartbeat, moved(softer(repeated(melody("d2 4"), 4, 4), 0.5f), clock + 14), {0.6f, 0, 0.1f});
       s.play(trembling_strings, moved(melody("a4+bb4, 10"), clock + 20), {0.2f, -0.4f, 1, 0.7f});
     }},
    {"music_newyear", 92, 120, loops, -24, 2.6f,
     [](Score& s) {
       // The hall is decorated and nobody has come. Once more from the beginning, then nobody winds the box up.
       const Phrase carol =
           melody("f4 1 a4 1 c5 1 d5 2 c5 1 a4 1 bb4 1 g4 1 a4 3 f4 1 a4 1 c5 1 f5 2 d5 1 c5 1 a4 1 g4 1 f4 3");
       const Phrase under = melody("f3+a3 3 f3+bb3 3 e3+g3 3 f3+a3 3 f3+a3 3 f3+bb3 3 e3+bb3 3 f3+a3 3");
       constexpr float round = 24, nobody = 3 * round;
       s.play(music_box, softer(repeated(moved(carol, 0, 12), round, 3), 0.7f), {0.5f, 0.2f, 0.6f});
       s.play(music_box, softer(moved(slower(Phrase(carol.begin(), carol.begin() + 8), 1.4f), nobody, 12), 0.5f),
              {0.5f, 0.2f, 0.9f});
       s.play(strings, softer(repeated(under, round, 2) + moved(under, 2 * round, -1), 0.55f), {0.5f, 0, 0.6f, 0.6f});
       s.play(shaker, repeated(rhythm("x.o.o.", 0.5f), 3, 20), {0.4f, 0.5f, 0.3f});
       s.play(drone, melody("- 50 d2 44"), {0.35f, 0, 0.3f});
       blow_wind(s, 120, 300, 900, 0.06f);
     }},
    {"music_suspence1", 76, 88, loops, -22, 2.4f,
     [](Score& s) {
       // It climbs, and stops when one expects the blow. Only the heart goes on.
       constexpr float held_breath = 64;
       s.play(low_pluck, repeated(melody("d2 1.5 d2, .5 eb2 1 d2, 1 - 4"), 8, 8), {0.7f, 0, 0.2f});
       s.play(trembling_strings, melody("- 8 a4 7 - 1 bb4 7 - 9 c#5 7 - 1 d5 7 - 1 eb5! 7 - 1 eb5+a5! 8"),
              {0.4f, 0.2f, 0.6f, 0.4f});
       s.play(rim, repeated(rhythm("o...o.o.o...o..."), 4, 16), {0.6f, 0.4f, 0.3f});
       s.play(heartbeat, repeated(melody("d2 4"), 4, 22), {0.7f, 0, 0.1f});
       s.play(low_pluck, melody("d2! 4", held_breath), {0.7f, 0, 0.6f});
     }},
    {"music_specialGuys", 118, 160, loops, -23, 1.6f,
     [](Score& s) {
       // Her friends have learnt the whole tune by now, and clap to it. They don't know what it is.
       constexpr float riff = 16, all_of_it = 32, more = 64, pause = 96, again = 128;
       const Phrase walk = melody("d2 .75 d2 .75 f2 .5 g2 1 a2 1 c3 .75 a2 .75 g2 .5 f2 1 e2 1");
       const Phrase stabs =
           melody("- .5 d4+f4+a4 .5 - 1 - .5 d4+f4+a4 .5 - 1 - .5 d4+g4+bb4 .5 - 1 - .5 c#4+e4+a4 .5 - 1");
       const Phrase call = melody("a4 .5 - .5 a4 .5 c5 .5 - 1 d5 1 - 4");
       // Chords as a guitar beats them, between the beats.
       const auto off_beat = [](const Phrase& chords) {
         Phrase made;
         for (const Note& tone : chords)
           for (float beat = 0.5f; beat < tone.beats; beat += 2)
             made.push_back({tone.beat + beat, 0.5f, tone.pitch + 12});
         return made;
       };
       s.play(bass,
              repeated(walk, 8, 4) + broken(moved(tune_bass, all_of_it) + moved(window_bass, more), 1, 0.6f) +
                  moved(repeated(walk, 8, 4), again),
              {0.32f, 0, 0.1f, 0.2f});
       s.play(small_organ,
              repeated(stabs, 8, 4) + off_beat(moved(tune_chords, all_of_it) + moved(window_chords, more)) +
                  moved(repeated(stabs, 8, 4), again),
              {0.6f, -0.3f, 0.3f, 0.5f});
       s.play(horns, moved(repeated(call, 8, 2), riff) + moved(repeated(call, 8, 3), again + 8), {0.45f, 0.2f, 0.3f});
       s.play(piano, softer(moved(tune, all_of_it), 1), {1.4f, 0.1f, 0.3f});
       s.play(horns, softer(moved(window, more), 0.8f), {1.1f, 0.2f, 0.4f});
       // They laugh about something, and she hears the clock.
       s.play(rim, moved(repeated(rhythm("x...o...", 0.5f), 4, 8), pause), {0.4f, 0.5f, 0.3f});
       s.play(bass, moved(melody("d2, 8 d2, 8 c#2, 8"), pause), {0.4f, 0, 0.1f});
       const auto drums = [&](std::string_view bar) {
         return repeated(rhythm(bar), 4, 24) + moved(repeated(rhythm(bar), 4, 8), again);
       };
       s.play(kick, drums("X.....x.X......."), {0.6f, 0, 0.05f});
       s.play(snare, drums("....x..o....x..."), {0.5f, 0, 0.15f});
       s.play(hat, drums("x.oxx.oxx.oxx.ox"), {0.7f, 0.4f, 0.1f});
     }},
};

}  // namespace sound
