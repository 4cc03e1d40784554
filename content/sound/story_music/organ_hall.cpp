// The organ remembers all of the tune. The nearer one comes, the more hands play.
#include "piece.h"
#include "tune.h"

namespace sound {

const Pieces organ_hall{
    {"music_organ_a", 76, 92, loops, -22, 5.f,
     [](Score& s) {
       // Both halves, and home. Then a single stop tries how it began, and the hall thinks about it.
       constexpr float thinks = 2 * eight_bars;
       s.play(organ, softer(tune_chords + moved(window_chords, eight_bars), 0.7f), {0.4f, 0, 0.7f, 0.4f});
       s.play(organ, tune_bass + moved(window_bass, eight_bars) + melody("d2 4", thinks), {0.5f, 0, 0.6f});
       s.play(organ, softer(melody("d3+f3+a3 4", thinks), 0.7f), {0.4f, 0, 0.7f, 0.4f});
       s.play(small_organ, tune + moved(window, eight_bars) + softer(hint(7, thinks + 8, 12), 0.6f),
              {0.5f, 0.1f, 0.7f});
       // Its bellows never stop breathing.
       blow_wind(s, 92, 110, 320, 0.05f);
     }},
    {"music_organ_b", 92, 64, loops, -21, 5.f,
     [](Score& s) {
       // The runs come in; somebody has sat down at the second manual.
       s.play(organ, softer(broken(tune_chords + moved(window_chords, eight_bars), 0.25f, 0.45f, 12), 1),
              {0.4f, 0.3f, 0.6f, 0.2f});
       s.play(organ, tune_bass + moved(window_bass, eight_bars), {0.6f, 0, 0.6f});
       s.play(small_organ, moved(tune, eight_bars) + window, {0.57f, -0.2f, 0.7f});
     }},
    {"music_organ_c", 108, 64, loops, -20, 5.f,
     [](Score& s) {
       s.play(organ, broken(moved(tune_chords + moved(window_chords, eight_bars), 0, 12), 0.25f, 0.55f),
              {0.4f, 0.3f, 0.5f, 0.2f});
       s.play(organ, softer(tune_chords + moved(window_chords, eight_bars), 1), {0.4f, -0.2f, 0.6f, 0.3f});
       s.play(organ, broken(tune_bass + moved(window_bass, eight_bars), 1, 0.8f), {0.6f, 0, 0.5f});
       s.play(choir, softer(tune + moved(window, eight_bars), 1.1f), {1, 0, 0.8f, 0.5f});
       s.play(big_drum, repeated(melody("d2! 4 d2 2 d2 2"), 8, 8), {0.6f, 0, 0.5f});
     }},
};

}  // namespace sound
