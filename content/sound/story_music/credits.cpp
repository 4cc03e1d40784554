// The roll of the credits is as long as these two.
#include "piece.h"
#include "tune.h"

namespace sound {

const Pieces credits{
    {"music_credits", 88, 304, rings_out, -20, 2.4f,
     [](Score& s) {
       // Out of the door, over the bridge, not looking back. Half way the sun comes out.
       constexpr auto part = [](int number) { return eight_bars * static_cast<float>(number); };
       const Phrase bass_line = tune_bass + moved(tune_bass, part(1)) + moved(window_bass, part(2)) +
                                moved(tune_bass, part(3)) + moved(window_bass, part(4)) + moved(day_bass, part(5)) +
                                moved(window_bass, part(6)) + moved(tune_bass, part(7)) + moved(tune_bass, part(8));
       const Phrase chords = tune_chords + moved(tune_chords, part(1)) + moved(window_chords, part(2)) +
                             moved(tune_chords, part(3)) + moved(window_chords, part(4)) + moved(sky, part(5)) +
                             moved(window_chords, part(6)) + moved(tune_chords, part(7)) + moved(tune_chords, part(8));
       s.play(low_pluck, broken(bass_line, 2, 0.7f), {0.7f, 0, 0.15f});
       s.play(soft_pluck, broken(chords, 0.5f, 0.5f), {0.5f, -0.4f, 0.3f, 0.2f});
       s.play(piano, moved(tune, part(1)) + softer(moved(broken(sky, 1, 0.35f, 12), part(5)), 1) + moved(tune, part(8)),
              {0.7f, 0, 0.5f});
       s.play(flute, softer(moved(window, part(4)), 0.7f) + softer(moved(day, part(5), 12), 0.5f), {0.45f, 0.3f, 0.7f});
       s.play(strings,
              moved(window, part(2)) + softer(moved(tune, part(3), 12), 0.8f) + softer(moved(day, part(5)), 0.9f) +
                  moved(window, part(6)) + softer(moved(tune, part(7), 12), 0.9f),
              {0.78f, 0.1f, 0.5f, 0.3f});
       s.play(horns, moved(tune, part(3)) + softer(moved(window, part(6), -12), 0.8f) + moved(tune, part(7)),
              {0.75f, 0, 0.4f});
       s.play(choir, softer(moved(tune_chords, part(7), 12), 0.9f), {0.35f, 0, 0.8f, 0.7f});
       // The drums rest while the flute looks out of the window, and go home before the last verse.
       const auto drums = [&](std::string_view beat) {
         const Phrase bar = rhythm(beat);
         return moved(repeated(bar, 4, 24), part(1)) + moved(repeated(bar, 4, 24), part(5));
       };
       s.play(kick, drums("X.....x.x......."), {0.5f, 0, 0.05f});
       s.play(snare, drums("....x.......x..o"), {0.45f, 0, 0.2f});
       s.play(shaker, moved(repeated(rhythm("x.o.x.o.x.o.x.oo"), 4, 56), part(1)), {0.5f, 0.5f, 0.1f});
       s.play(big_drum, moved(repeated(melody("d2 4 d2, 3 d2, 1"), 8, 4), part(7)), {0.5f, 0, 0.4f});
       s.play(strings, moved(melody("d3+f3+a3 4 d3+g3+bb3 4 d3+f#3+a3, 8"), part(9)), {0.6f, 0, 0.6f, 0.6f});
       s.play(piano, moved(softer(hint(3, 0), 0.7f), part(9) + 4), {0.6f, 0, 0.7f});
     }},
    {"music_credits2", 64, 200, rings_out, -22, 4.f,
     [](Score& s) {
       // Then one does look back, at all who were there.
       constexpr auto part = [](int number) { return eight_bars * static_cast<float>(number); };
       s.play(drone, repeated(melody("d2 32"), eight_bars, 6), {0.4f, 0, 0.3f});
       s.play(piano,
              softer(tune, 0.8f) + softer(tune_bass, 0.6f) +
                  softer(moved(broken(window_chords, 1, 0.4f, 12), part(1)), 1) +
                  softer(moved(broken(sky, 1, 0.35f, 12), part(4)), 1) + softer(moved(tune, part(5)), 0.7f),
              {0.7f, 0, 0.6f});
       s.play(lone_voice, softer(moved(window, part(1)), 0.8f) + softer(moved(day, part(4)), 0.7f),
              {0.75f, -0.1f, 0.9f});
       s.play(music_box, softer(moved(tune, part(2), 12), 0.6f) + softer(moved(hint(5, 0, 12), part(5) + 24), 0.5f),
              {0.85f, 0.2f, 0.8f});
       s.play(old_piano, softer(moved(window, part(3)), 0.8f) + softer(moved(window_bass, part(3)), 0.6f),
              {1.08f, 0.2f, 0.6f});
       s.play(strings,
              softer(moved(window_chords, part(1)) + moved(tune_chords, part(2)) + moved(window_chords, part(3)) +
                         moved(sky, part(4)) + moved(tune_chords, part(5)),
                     0.6f),
              {0.5f, 0, 0.6f, 0.6f});
       s.play(bell, moved(melody("d3 8"), part(6)), {0.4f, 0, 1});
       blow_wind(s, 196, 200, 700, 0.15f);
     }},
};

}  // namespace sound
