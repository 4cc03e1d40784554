// Endings.
#include "piece.h"
#include "tune.h"

namespace sound {

const Pieces endings{
    {"music_theme", 76, 100, rings_out, -20, 3.f,
     [](Score& s) {
       s.play(piano, softer(tune, 1) + softer(tune_bass, 0.8f), {0.7f, 0, 0.5f});
       s.play(strings,
              softer(moved(window, eight_bars), 1) + softer(moved(tune, eight_bars * 2), 1.2f) +
                  softer(moved(tune_chords, eight_bars * 2), 1),
              {0.6f, 0, 0.5f, 0.5f});
       s.play(horns, softer(moved(window_chords, eight_bars), 0.6f) + moved(tune, eight_bars * 2, -12),
              {0.45f, 0.2f, 0.5f, 0.3f});
       s.play(low_pluck, moved(window_bass, eight_bars) + moved(tune_bass, eight_bars * 2), {0.7f, 0, 0.2f});
       s.play(choir, softer(moved(tune_chords, eight_bars * 2, 12), 1), {0.35f, 0, 0.8f, 0.7f});
       s.play(big_drum, moved(repeated(melody("d2 4 d2, 3 d2, 1"), 8, 4), eight_bars * 2), {0.6f, 0, 0.4f});
       s.play(bell, melody("- 96 d4 4"), {0.5f, 0, 0.8f});
       s.play(strings, melody("- 96 d3+a3+d4+f#4, 4"), {0.6f, 0, 0.7f, 0.6f});
     }},
    {"music_endingGood", 72, 112, loops, -22, 3.4f,
     [](Score& s) {
       constexpr float outside = 2 * eight_bars, coats = eight_bars;
       // The view from the window, now that one is outside.
       const Phrase view = melody(
           "f#5 2 e5 1 c#5 1 d5 3 a4 1 b4 2 a4 1 g4 1 a4 4 f#5 2 g5 1 a5 1 g5 1.5 f#5 .5 e5 2 d5 1 c#5 1 e5 1 g4 1 a4 "
           "4");
       const Phrase white =
           melody("d3+f#3+a3 4 d3+f#3+b3 4 d3+g3+b3 4 c#3+e3+a3 4 d3+f#3+a3 4 e3+g3+b3 4 c#3+g3+a3 4 c#3+e3+a3 4");
       s.play(piano, softer(day, 0.8f) + softer(broken(sky, 1, 0.35f), 1), {0.7f, 0, 0.5f});
       s.play(strings, softer(moved(day, coats), 0.8f) + softer(moved(sky, coats) + moved(white, outside), 0.6f),
              {0.6f, 0, 0.6f, 0.5f});
       s.play(low_pluck, day_bass + moved(day_bass, coats) + melody("d2 4 b1 4 g1 4 a1 4 d2 4 e2 4 a1 4 a1 4", outside),
              {0.5f, 0, 0.2f});
       s.play(flute, softer(moved(day, coats, 12), 0.5f) + softer(moved(view, outside), 0.8f), {0.63f, 0.3f, 0.7f});
       // And nothing comes after them.
       s.play(piano, softer(melody("d3+a3+f#4 6", 3 * eight_bars), 0.5f), {0.7f, 0, 0.8f});
       blow_wind(s, 112, 300, 900, 0.05f);
     }},
    {"music_theend", 58, 64, loops, -23, 4.f,
     [](Score& s) {
       s.play(old_piano, softer(tune, 0.7f) + softer(moved(tune_bass, eight_bars), 0.6f), {0.88f, 0, 0.7f});
       s.play(strings, softer(tune_chords + moved(tune_chords, eight_bars), 0.5f), {0.5f, 0, 0.6f, 0.6f});
       s.play(lone_voice, softer(moved(tune, eight_bars), 0.6f), {0.52f, 0.1f, 1});
       blow_wind(s, 64, 180, 600, 0.15f);
     }},
};

}  // namespace sound
