// The cave and its bridge, the lake of crystal and the dark beyond it.
#include "piece.h"
#include "sound/kit/sources.h"
#include "tune.h"

namespace sound {

const Pieces underground{
    {"music_cave", 58, 160, loops, -24, 5.f,
     [](Score& s) {
       // A flute, and what the rock makes of it. In the end it plays what she hums, and the rock has fallen silent.
       constexpr float mine = 44, hers = 92, drips = 126;
       const Phrase alone = melody("e4 2 f4 1 e4 3 - 6 b3 2 c4 1 b3 1 g3 4 - 6 e4 1 f4 1 b4 4");
       const Phrase down = melody("e4 2 f4 1 g4 1 f4 3 - 5 a4 1 g4 1 f4 1 e4 5 - 6 c5 2 b4 1 g4 1 f4 1 e4 5");
       s.play(flute, moved(alone, 6) + moved(down, mine + 2), {0.45f, 0.2f, 1});
       s.play(flute, softer(moved(alone, 8.5f) + moved(down, mine + 4.5f), 0.35f), {0.45f, -0.8f, 1.4f, 0, 1200});
       // Somebody still hews, three blows at a time.
       for (float beat : {mine + 12, mine + 28, mine + 41})
         for (float blow : {0.f, 1.2f, 2.5f})
           s.lay(struck(s.random(), stone, 0.9f, 0.8f).low(1500), beat + blow, {0.22f, 0.7f, 1.4f});
       s.play(flute, softer(hint(remembers::cave, hers + 2, 2), 0.9f), {0.5f, 0.1f, 1});
       s.play(choir, softer(moved(melody("e3+b3 4 e3+c4 4 e3+c4 4 f#3+b3 5"), hers + 2), 0.5f),
              {0.35f, -0.2f, 1, 0.5f});
       s.play(drone, melody("e1 46 e1 48 e1 34"), {0.36f, 0, 0.4f});
       for (int i = 0; i < 120; ++i)
         s.lay(drop(s.random(), s.random().scaled(500, 1700)), 160 * s.random().unit(),
               {0.14f, 0.9f * s.random().swing(), 1.4f});
       s.play(flute, softer(hint(3, drips + 24, 2), 0.4f), {0.45f, -0.8f, 1.4f, 0, 1200});
       blow_wind(s, 160, 100, 300, 0.25f);
     }},
    {"music_bridge", 64, 64, loops, -24, 4.f,
     [](Score& s) {
       s.play(strings,
              softer(slower(melody("d3+a3 4 d3+bb3 4 e3+c4 4 f3+d4 4"), 2), 0.5f) +
                  softer(slower(moved(melody("g3+d4 4 f3+c4 4 e3+bb3 4 c#3+a3 4"), 16), 2), 0.6f),
              {0.6f, 0, 0.6f, 0.6f});
       s.play(lone_voice, softer(moved(slower(hint(7, 0), 2), 40), 0.6f), {0.4f, 0.1f, 1});
       blow_wind(s, 64, 300, 1300, 0.5f);
       far_away(s, 64, 5, 0.4f, [](Random& r) { return through(ticks(r, 0.8f, 40), r, board, 0.8f); });
     }},
    {"music_crystal", 72, 128, loops, -24, 4.5f,
     [](Score& s) {
       // The lake lights up, sings as much of the tune as it has heard, and goes out.
       constexpr float points = 32, singing = 64, dark = 98;
       const Phrase light = melody("b2+f#3+d4 8 b2+g3+d4 8 c#3+e3+a3 8 b2+f#3+a3 8");
       s.play(wet_glass, repeated(softer(moved(light, 0, 12), 0.6f), 32, 2), {0.5f, 0, 0.6f, 0.7f});
       s.play(ice,
              softer(broken(moved(light, points, 24), 0.5f, 0.35f), 1) +
                  scattered(s.random(), melody("b5 1 f#5 1 d6 1 a5 1"), 32, 0.4f, 1, 0.5f),
              {0.4f, 0.2f, 0.9f, 0.7f});
       s.play(ice, softer(hint(remembers::lake, singing, 9), 0.8f), {0.55f, 0.1f, 0.9f, 0.3f});
       s.play(wet_glass, softer(moved(Phrase(tune_chords.begin(), tune_chords.begin() + 15), singing, 9), 0.6f),
              {0.5f, 0, 0.6f, 0.7f});
       s.play(drone,
              melody("b1 64") + moved(Phrase(tune_bass.begin(), tune_bass.begin() + 5), singing, -3) +
                  melody("b1 12", singing + 20),
              {0.16f, 0, 0.3f});
       // In the dark a single crystal answers now and then.
       s.play(ice, melody("f#5, 1 - 12 b5, 1 - 8 d5, 1", dark + 3), {0.3f, -0.7f, 1.4f});
       blow_wind(s, 128, 100, 260, 0.1f);
     }},
    {"music_lost", 50, 48, loops, -25, 5.f,
     [](Score& s) {
       s.play(lone_voice, softer(melody("- 3 a4 3 bb4 1 a4 4 - 7 e4 3 f4 1 d4 5 - 8 a4 3 g#4 1 a4 4 - 5"), 0.6f),
              {0.5f, 0, 1.2f});
       s.play(drone, melody("d2 46 - 2"), {0.5f, 0, 0.3f});
       blow_wind(s, 48, 150, 700, 0.4f);
     }},
};

}  // namespace sound
