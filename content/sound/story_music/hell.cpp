// What waits behind the places.
#include "piece.h"
#include "sound/kit/voice.h"
#include "tune.h"

namespace sound {

const Pieces hell{
    {"music_pandemonium", 100, 192, loops, -23, 3.f,
     [](Score& s) {
       constexpr float round = 32, jeering = 2 * round, hush = 4 * round, back = 5 * round;
       const auto twice_and_again = [&](const Phrase& phrase) {
         return repeated(phrase, round, 4) + moved(phrase, back);
       };
       s.play(growling_bass, twice_and_again(repeated(melody("d1 2 d1 1 eb1 1 d1 2 f#1 1 eb1 1"), 8, 4)),
              {0.6f, 0, 0.15f});
       s.play(choir, twice_and_again(melody("d3+a3+d4! 7 - 1 eb3+bb3+eb4! 7 - 1 d3+a3+f#4! 7 - 1 c3+g3+eb4! 7 - 1")),
              {0.45f, 0, 0.9f, 0.6f});
       s.play(big_drum, twice_and_again(repeated(rhythm("X.....x.X..x..x."), 4, 8)), {0.7f, 0, 0.4f});
       s.play(anvil, twice_and_again(repeated(rhythm("....x..........."), 4, 8)), {0.4f, 0.5f, 0.6f});
       // Hell knows all of the tune, and sings it with the wrong teeth.
       Phrase wrong = hint(remembers::factory, jeering, -12);
       for (Note& note : wrong)
         for (const auto& [right, instead] : {std::pair{4, 3}, {5, 6}, {1, 0}})
           if (static_cast<int>(note.pitch) % 12 == right) {
             note.pitch += static_cast<float>(instead - right);
             break;
           }
       s.play(horns, softer(wrong, 1.1f) + softer(moved(wrong, round, 12), 0.9f), {1.5f, 0, 0.6f, 0.3f});
       // Then it holds its breath and listens to hers.
       s.play(big_drum, melody("d2! 1", hush), {1, 0, 1});
       s.play(heartbeat, repeated(melody("d2 1", hush + 6), 2.5f, 10), {0.9f, 0, 0.2f});
       far_away(s, 192, 16, 0.2f, [](Random& r) {
         return cry(r, Throat{.pitch = r.scaled(120, 400), .rough = 0.5f, .press = 0.8f}, "aeo", 1.6f,
                    Curve{{0, 1.4f}, {1.6f, 0.8f}}, Curve{{0, 0}, {0.3f, 1}, {1.6f, 0}});
       });
     }},
    {"music_personalHell", 58, 92, loops, -22, 4.f,
     [](Score& s) {
       // The tune backwards, and one's own heart. At last only the heart.
       Phrase back = tune;
       for (Note& note : back) note.beat = eight_bars - note.beat - note.beats;
       s.play(old_piano, softer(back, 0.7f) + softer(moved(back, eight_bars, -1), 0.7f), {0.6f, 0, 0.8f});
       s.play(drone, melody("d1 33 c#1 32"), {0.7f, 0, 0.3f});
       s.play(heartbeat, repeated(melody("d2 1.5"), 2, 46), {0.9f, 0, 0.1f});
       s.play(trembling_strings, melody("- 16 d5+eb5, 14 - 18 c#5+d5 15 - 1"), {0.35f, 0, 0.8f, 0.8f});
       far_away(s, 92, 10, 1, [](Random& r) {
         return say(r, Throat{.pitch = 205, .breath = 0.8f, .pace = 0.7f}, "ze:ri. 'ze:ri.").reversed();
       });
     }},
    {"music_sorcery", 90, 60, loops, -21, 2.8f,
     [](Score& s) {
       // Forty seconds, as long as the spell can last; it only ever rises.
       for (int i = 0; i < 5; ++i) {
         const float up = static_cast<float>(i), at = 12 * up;
         s.play(choir, moved(melody("d3+a3+d4 6 eb3+bb3+eb4 6"), at, up), {0.4f, 0, 0.8f, 0.6f});
         s.play(low_pluck, moved(repeated(melody("d2 .5 d2, .5 a2 .5 d2, .5"), 2, 6), at, up), {0.6f, 0, 0.15f});
         s.play(ice, moved(broken(melody("d5+f5+a5 6 eb5+g5+bb5 6"), 0.5f, 0.4f), at, up), {0.35f, 0.4f, 0.7f, 0.4f});
       }
       s.play(tom, repeated(rhythm("X..x..x.x..x"), 3, 20), {0.5f, -0.2f, 0.3f});
     }},
    {"music_maniac", 144, 96, loops, -20, 1.4f,
     [](Score& s) {
       s.play(growling_bass, repeated(rhythm("X.xx.xx.X.xx.x.x", 0.25f, 38), 4, 24), {0.6f, 0, 0.05f});
       s.play(kick, repeated(rhythm("X...X...X...X.x."), 4, 24), {0.7f, 0, 0.05f});
       s.play(snare, repeated(rhythm("....X..x....X.xx"), 4, 24), {0.6f, 0, 0.15f});
       s.play(power_chord, repeated(melody("d2 3 eb2 1 d2 3 g#2 1"), 8, 12), {0.4f, 0, 0.15f});
       s.play(square_lead,
              repeated(moved(melody("a5 .5 g#5 .5 a5 .5 eb5 .5 - 2 d6 .5 c#6 .5 d6 .5 g#5 .5 - 2"), 16), 32, 3),
              {0.35f, 0.2f, 0.3f});
       for (int i = 0; i < 5; ++i)
         s.lay(say(s.random(), Throat{.pitch = 240, .rough = 0.2f, .press = 0.8f}, "!'ha!ha!'ha!ha!ha"),
               8 + 19 * static_cast<float>(i), {0.4f, 0.8f * s.random().swing(), 0.5f});
     }},
    {"music_sanity", 52, 44, loops, -24, 4.f,
     [](Score& s) {
       s.play(music_box, softer(hint(7, 2, 12), 0.6f) + softer(hint(7, 24, 11), 0.6f), {0.5f, 0.3f, 0.9f});
       s.play(trembling_strings, melody("bb4+b4, 10 - 1 a4+bb4, 10 - 1 g#4+a4, 10 - 1 a4+bb4 10 - 1"),
              {0.35f, 0, 0.7f, 0.8f});
       s.play(drone, melody("d2 21 - 1 eb2 21 - 1"), {0.5f, 0, 0.3f});
       far_away(s, 44, 8, 1.2f, [](Random& r) {
         return say(r, Throat{.pitch = 200, .breath = 1, .pace = 1.1f}, "sa 'vi:de, 'si:a. 'se:.");
       });
     }},
    {"music_nightmarebegin", 80, 48, loops, -21, 2.6f,
     [](Score& s) {
       s.play(drone, melody("d1 23 - 1 eb1 23 - 1"), {0.8f, 0, 0.3f});
       s.play(trembling_strings,
              melody("d4+eb4, 8 d4+eb4+a4 8 d4+eb4+a4+bb4! 8 eb4+e4, 8 eb4+e4+bb4 8 eb4+e4+bb4+b4! 7 - 1"),
              {0.45f, 0, 0.5f, 0.8f});
       s.play(big_drum, repeated(melody("d2! 3 d2 1"), 4, 12), {0.8f, 0, 0.4f});
       s.play(horns, repeated(melody("- 6 d2+g#2! 2"), 8, 6), {0.7f, 0, 0.4f});
     }},
    {"music_boss1", 132, 128, loops, -20, 1.8f,
     [](Score& s) {
       const Phrase towers = melody("d4+f4+a4! 8 eb4+g4+bb4! 8 d4+f4+bb4! 8 c#4+e4+a4! 8");
       s.play(growling_bass, repeated(melody("d1 .5 d1 .5 d2 .5 d1 .5 f1 .5 d1 .5 eb1 .5 d1 .5"), 4, 32),
              {0.6f, 0, 0.05f});
       s.play(kick, repeated(rhythm("X..x..X...x.X..."), 4, 32), {0.7f, 0, 0.05f});
       s.play(snare, repeated(rhythm("....X.......X.xx"), 4, 32), {0.6f, 0, 0.15f});
       s.play(horns, moved(softer(tune, 1.2f), eight_bars, -12) + moved(softer(tune, 1.2f), eight_bars * 3, -12),
              {0.99f, 0, 0.4f});
       s.play(power_chord,
              repeated(melody("d2! 1.5 - 6.5 eb2! 1.5 - 6.5 bb1! 1.5 - 6.5 a1! 1.5 - 6.5") +
                           melody("d2! 1.5 - 6.5 g1! 1.5 - 6.5 bb1! 1.5 - 6.5 g1! 1.5 - 6.5", eight_bars),
                       2 * eight_bars, 2),
              {0.45f, 0, 0.2f});
       s.play(choir, moved(towers, eight_bars * 2), {0.45f, 0, 0.7f, 0.6f});
       s.play(trembling_strings, repeated(moved(towers, 0, -12) + moved(tune_chords, eight_bars), 2 * eight_bars, 2),
              {0.35f, 0, 0.4f, 0.6f});
     }},
    {"music_eldritchcube", 66, 44, loops, -23, 5.f,
     [](Score& s) {
       // Five against four: it turns, and never arrives.
       s.play(ice, repeated(melody("d5 1 g#5 1 c#5 1 g5 1 c5 1.5"), 5.5f, 8), {0.45f, 0.3f, 0.9f, 0.5f});
       s.play(wet_glass, repeated(melody("d4+g#4 10 - 1 c#4+g4 10 - 1"), 22, 2), {0.5f, 0, 0.7f, 0.7f});
       s.play(drone, melody("g#1 21 - 1 d2 21 - 1"), {0.6f, 0, 0.3f});
     }},
};

}  // namespace sound
