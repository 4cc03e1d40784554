// People: each has one instrument.
#include "piece.h"
#include "sound/kit/sources.h"
#include "tune.h"

namespace sound {

const Pieces people{
    {"music_abel", 84, 64, loops, -23, 2.4f,
     [](Score& s) {
       // A friendly walk, one leg shorter than the other.
       s.play(soft_pluck,
              repeated(melody("d3 1 f3+a3 .5 f3+a3, .5 a2 1 f3+a3 1 g2 1 g3+bb3 .5 g3+bb3, .5 a2 1 e3+a3 1"), 8, 8),
              {0.6f, -0.2f, 0.3f});
       s.play(flute,
              repeated(melody("a4 1 d5 .5 c#5 .5 d5 1 a4 1 bb4 .5 a4 .5 g4 1 a4 2 a4 1 d5 .5 e5 .5 f5 1 d5 1 e5 .5 d5 "
                              ".5 c#5 1 d5 2"),
                       32, 2),
              {0.55f, 0.2f, 0.5f});
       s.play(rim, repeated(rhythm("o..o..o.o..o..x."), 4, 16), {0.5f, 0.4f, 0.2f});
     }},
    {"music_cursedZoz", 60, 64, loops, -23, 4.f,
     [](Score& s) {
       s.play(lone_voice, softer(moved(tune, 0, 0), 0.7f), {0.65f, 0, 0.9f});
       s.play(trembling_strings, softer(repeated(tune_chords, eight_bars, 2), 0.6f), {0.4f, 0, 0.6f, 0.7f});
       s.play(old_piano, softer(moved(tune, eight_bars, -1), 0.6f), {0.9f, 0.1f, 0.8f});
       s.play(drone, melody("d2 31 - 1 c#2 31 - 1"), {0.5f, 0, 0.3f});
     }},
    {"music_cursedClaudia", 88, 72, loops, -23, 3.f,
     [](Score& s) {
       // A lullaby for many small mouths.
       const Phrase cradle =
           melody("f5 2 e5 1 d5 2 a4 1 bb4 1 c5 1 d5 1 a4 3 g4 2 a4 1 bb4 2 g4 1 a4 1 g4 1 e4 1 d4 3");
       s.play(music_box, repeated(cradle, 24, 2) + moved(cradle, 48, 1), {0.55f, 0.2f, 0.7f});
       s.play(strings, softer(repeated(melody("d3+a3 6 g3+bb3 3 f3+a3 3 g3+bb3 6 e3+a3 3 d3+a3 3"), 24, 3), 0.55f),
              {0.5f, 0, 0.5f, 0.6f});
       for (int i = 0; i < 9; ++i)
         s.lay(squelch(s.random(), 0.3f, 300, 0.6f), 72 * s.random().unit(), {0.12f, 0.9f * s.random().swing(), 0.9f});
     }},
    {"music_cursedDismas", 70, 64, loops, -23, 3.6f,
     [](Score& s) {
       // Heavy steps, and a cello that regrets.
       s.play(strings,
              melody("d3 3 e3 1 f3 4 e3 2 d3 2 c#3 4 d3 3 f3 1 a3 4 g3 2 e3 2 d3 4") +
                  moved(melody("a3 3 bb3 1 a3 4 g3 2 f3 2 e3 4 f3 3 e3 1 d3 4 c#3 4 d3 4"), eight_bars),
              {0.8f, -0.1f, 0.6f});
       s.play(low_pluck, repeated(melody("d2 4 a1 4 bb1 4 a1 4"), 16, 4), {0.6f, 0, 0.2f});
       s.play(big_drum, repeated(melody("d2, 4 d2, 3.5 d2, .5"), 8, 8), {0.6f, 0, 0.5f});
       s.play(anvil, repeated(melody("- 12 a3, 4"), 16, 4), {0.25f, 0.6f, 1});
     }},
    {"music_cursedGestas", 126, 128, loops, -24, 2.f,
     [](Score& s) {
       // He grins while he runs. When he stands still, one hears that the house is full.
       constexpr float encore = 48, curtain = 96;
       const Phrase run = melody("d4 .5 e4 .5 f4 .5 a4 .5 g#4 1 a4 1 bb4 .5 a4 .5 g4 .5 f4 .5 e4 1 c#4 1");
       const Phrase bow = melody("a4 .5 bb4 .5 a4 .5 g#4 .5 a4 1 d5 1 c#5 .5 bb4 .5 g4 .5 e4 .5 d4 2");
       s.play(harpsichord, repeated(run, 8, 6) + moved(repeated(bow, 8, 6), encore), {0.78f, 0.1f, 0.4f});
       s.play(low_pluck,
              repeated(melody("d2 1 a2 1 d2 1 a2 1 g2 1 bb2 1 a1 1 a2 1"), 8, 6) +
                  moved(repeated(melody("d2 1 a2 1 d2 1 a2 1 a1 1 e2 1 d2 1 a2 1"), 8, 6), encore),
              {0.65f, 0, 0.2f});
       s.play(bones, repeated(rhythm("x.o.x.oox.o.xxo."), 4, 24), {0.7f, 0.4f, 0.2f});
       s.play(strings,
              softer(moved(repeated(melody("d4+a4 4 bb3+g4 2 c#4+a4 2"), 8, 4), 16) +
                         moved(repeated(melody("d4+f4 4 c#4+g4 2 d4+f4 2"), 8, 4), encore + 16),
                     0.7f),
              {0.4f, 0, 0.4f, 0.5f});
       s.play(choir, softer(melody("d3 6 f3 3 e3 3 d3 8", curtain + 4), 0.5f), {0.4f, 0, 1, 0.8f});
     }},
    {"music_friendsMonsters", 112, 64, loops, -22, 2.f,
     [](Score& s) {
       s.play(
           old_piano,
           repeated(melody("d3+f3+a3! 1 d3+f3+a3, 1 eb3+g3+bb3! 1 d3+f3+a3, 1 c3+eb3+g3! 1 d3+f3+a3, 1 g#2+d3+f3! 2"),
                    8, 8),
           {0.35f, 0, 0.3f});
       s.play(bass, repeated(melody("d2 1 d2, 1 eb2 1 d2, 1 c2 1 d2, 1 g#1 2"), 8, 8), {0.6f, 0, 0.05f});
       s.play(tom, repeated(rhythm("x.x.X.xxx.x.X.x."), 4, 16), {0.6f, -0.2f, 0.2f});
       s.play(choir, moved(repeated(melody("a4 2 bb4 1 a4 1 f4 4"), 8, 4), eight_bars), {0.45f, 0.2f, 0.6f, 0.4f});
     }},
    {"music_box", 80, 66, rings_out, -23, 1.6f,
     [](Score& s) {
       // Wound up once. The spring tires before the tune has ended.
       Phrase tired = moved(tune, 0, 12) + moved(broken(tune_chords, 1, 0.4f, 12), 0) +
                      moved(softer(hint(9, 0, 12), 0.9f), eight_bars);
       for (Note& note : tired) note.beat += 0.011f * note.beat * note.beat;
       std::erase_if(tired, [](const Note& note) { return note.beat > 60; });
       s.play(music_box, tired, {0.7f, 0, 0.3f, 0.1f});
       s.lay(through(ticks(s.random(), 0.9f, 60), s.random(), tin, 2.4f), 0, {0.5f, 0, 0.1f});
     }},
    {"music_pianoPlayB", 72, 64, rings_out, -22, 2.4f,
     [](Score& s) {
       s.play(piano, softer(tune, 1) + softer(tune_bass, 0.7f) + softer(broken(moved(tune_chords, 0, 0), 1, 0.35f), 1),
              {0.8f, 0, 0.4f, 0.1f});
       s.play(piano,
              softer(moved(window + window_bass, eight_bars), 0.95f) +
                  moved(broken(window_chords, 0.5f, 0.4f), eight_bars),
              {0.8f, 0, 0.4f, 0.1f});
     }},
    {"music_rave", 132, 144, rings_out, -18, 1.2f,
     [](Score& s) {
       // The tune can dance, too.
       s.play(kick, repeated(rhythm("X...X...X...X..."), 4, 36), {0.8f, 0, 0.03f});
       s.play(open_hat, moved(repeated(rhythm("..x...x...x...x."), 4, 32), 16), {0.9f, 0.3f, 0.1f});
       s.play(snare, moved(repeated(rhythm("....X.......X..."), 4, 32), 16), {0.6f, 0, 0.15f});
       s.play(bass, repeated(broken(moved(tune_bass, 0.25f), 0.5f, 0.8f), eight_bars, 4), {0.5f, 0, 0.03f});
       s.play(square_lead, moved(tune, eight_bars) + moved(window, eight_bars * 2) + moved(tune, eight_bars * 3, 12),
              {1.1f, 0, 0.3f});
       s.play(soft_pluck,
              moved(broken(tune_chords, 0.25f, 0.55f, 12), eight_bars * 2) +
                  moved(broken(tune_chords, 0.25f, 0.55f, 12), eight_bars * 3),
              {0.45f, 0.3f, 0.3f, 0.4f});
       s.play(power_chord, melody("- 128 d2! 2 d2! 2 d3! 4"), {0.5f, 0, 0.4f});
     }},
    {"music_gift", 126, 16, rings_out, -19, 1.4f,
     [](Score& s) {
       s.play(music_box,
              melody("d5 .5 f5 .5 a5 .5 d6 .5 c#6 .5 a5 .5 bb5 1 a5 .5 g5 .5 f5 .5 e5 .5 f5 1 a5 1 d6 .5 c#6 .5 d6 .5 "
                     "e6 .5 f#6! 4"),
              {0.7f, 0.1f, 0.4f});
       s.play(soft_pluck, repeated(melody("d3+a3 1 f4 1 g3+bb3 1 a3+e4 1"), 4, 3) + melody("- 12 d3+a3+f#4 4"),
              {0.6f, -0.2f, 0.3f});
       s.play(shaker, repeated(rhythm("x.o.x.o."), 2, 6), {0.7f, 0.5f, 0.2f});
     }},
};

}  // namespace sound
