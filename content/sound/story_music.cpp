// The music of menus, levels, people and endings. One tune goes through all of it: whole in the menu
// and at the end, broken, slowed, turned round or merely hinted at where things are worse.
//
//     make_story_music_sounds ASSETS menus|levels|hells|people|endings
#include "kit/score.h"
#include "kit/sources.h"
#include "kit/tape.h"
#include "kit/voice.h"

#include <algorithm>
#include <cmath>
#include <functional>
#include <stdexcept>

using namespace sound;

namespace {

// The tune: eight bars that go down and come home, and eight that look out of the window.
const Phrase tune = melody(
    "a4 1.5 bb4 .5 a4 1 f4 1 e4 1.5 f4 .5 d4 2 g4 1.5 a4 .5 bb4 1 d5 1 c#5 3 - 1 "
    "d5 1.5 e5 .5 f5 1 d5 1 c5 1.5 bb4 .5 a4 2 g4 1 bb4 1 a4 1 c#4 1 d4 4");
const Phrase tune_chords =
    melody("d3+f3+a3 4 d3+f3+bb3 4 d3+g3+bb3 4 c#3+e3+a3 4 d3+f3+bb3 4 c3+f3+a3 4 d3+g3+bb3 2 c#3+e3+a3 2 d3+f3+a3 4");
const Phrase tune_bass = melody("d2 4 bb1 4 g1 4 a1 4 bb1 4 f1 4 g1 2 a1 2 d2 4");
const Phrase window =
    melody("f5 2 e5 1 c5 1 d5 3 a4 1 bb4 2 a4 1 g4 1 a4 4 f5 2 g5 1 a5 1 g5 1.5 f5 .5 e5 2 d5 1 c#5 1 e5 1 g4 1 a4 4");
const Phrase window_chords =
    melody("c3+f3+a3 4 d3+f3+a3 4 d3+g3+bb3 4 c#3+e3+a3 4 d3+f3+bb3 4 c3+e3+g3 4 c#3+e3+a3 4 c#3+e3+a3 4");
const Phrase window_bass = melody("f2 4 d2 4 g1 4 a1 4 bb1 4 c2 4 a1 4 a1 4");
// The tune in daylight: D major, for once.
const Phrase day = melody(
    "a4 1.5 b4 .5 a4 1 f#4 1 e4 1.5 f#4 .5 d4 2 g4 1.5 a4 .5 b4 1 d5 1 c#5 4 d5 1.5 e5 .5 f#5 1 d5 1 c#5 1.5 b4 .5 a4 2 g4 1 b4 1 a4 1 c#4 1 d4 4");
const Phrase sky = melody(
    "d3+f#3+a3 4 b2+f#3+d4 4 b2+g3+d4 4 c#3+e3+a3 4 b2+f#3+d4 4 c#3+f#3+a3 4 b2+g3+d4 2 c#3+e3+a3 2 d3+f#3+a3 4");
const Phrase day_bass = melody("d2 4 b1 4 g1 4 a1 4 b1 4 f#1 4 g1 2 a1 2 d2 4");
constexpr float eight_bars = 32;
// The tune in three-four time: sixteen bars.
const Phrase waltz = melody(
    "a4 2 bb4 1 a4 2 f4 1 e4 2 f4 1 d4 3 g4 2 a4 1 bb4 2 d5 1 c#5 3 - 3 d5 2 e5 1 f5 2 d5 1 c5 2 bb4 1 a4 3 g4 1 bb4 1 a4 1 g4 1 e4 1 c#4 1 d4 3 - 3");
const Phrase waltz_bars = melody(
    "- 1 f3+a3 1 f3+a3 1 - 1 f3+a3 1 f3+a3 1 - 1 f3+bb3 1 f3+bb3 1 - 1 f3+bb3 1 f3+bb3 1 - 1 g3+bb3 1 g3+bb3 1 - 1 g3+bb3 1 g3+bb3 1 - 1 e3+a3 1 e3+a3 1 - 1 e3+a3 1 e3+a3 1 "
    "- 1 f3+bb3 1 f3+bb3 1 - 1 f3+bb3 1 f3+bb3 1 - 1 f3+a3 1 f3+a3 1 - 1 f3+a3 1 f3+a3 1 - 1 g3+bb3 1 g3+bb3 1 - 1 e3+a3 1 e3+a3 1 - 1 f3+a3 1 f3+a3 1 - 1 f3+a3 1 f3+a3 1");
const Phrase waltz_bass =
    melody("d2 3 d2 3 bb1 3 bb1 3 g1 3 g1 3 a1 3 a1 3 bb1 3 bb1 3 f2 3 f2 3 g1 3 a1 3 d2 3 d2 3");
constexpr float sixteen_turns = 48;

// Chords, taken apart one tone after another.
Phrase broken(const Phrase& chords, float step, float strength, float up = 0) {
  Phrase made;
  for (std::size_t first = 0; first < chords.size();) {
    std::size_t last = first;
    while (last < chords.size() && chords[last].beat == chords[first].beat) ++last;
    const std::size_t tones = last - first;
    const int steps = static_cast<int>(chords[first].beats / step + 0.01f);
    for (int i = 0; i < steps; ++i) {
      const std::size_t place = static_cast<std::size_t>(i) % (2 * tones);
      const std::size_t tone = place < tones ? place : 2 * tones - 1 - place;
      const float octave = place == tones ? 12.f : 0.f;
      made.push_back({chords[first].beat + static_cast<float>(i) * step, step * 1.6f,
                      chords[first + tone].pitch + up + octave, i ? strength : strength + 0.12f});
    }
    first = last;
  }
  return made;
}

// Now and then a tone, nobody knows when: for places that think of something else.
Phrase scattered(Random& random, const Phrase& tones, float beats, float share, float length, float strength) {
  Phrase made;
  for (float beat = 0; beat < beats; beat += 1)
    if (random.chance(share))
      made.push_back({beat + (random.chance(0.3f) ? 0.5f : 0.f), length,
                      tones[static_cast<std::size_t>(random.whole(0, static_cast<int>(tones.size()) - 1))].pitch,
                      strength * random.between(0.7f, 1.1f)});
  return made;
}

Phrase slower(Phrase phrase, float factor) {
  for (Note& note : phrase) {
    note.beat *= factor;
    note.beats *= factor;
  }
  return phrase;
}

// The first notes of the tune, which is all that some places remember.
Phrase hint(int notes, float beat, float up = 0) { return moved(Phrase(tune.begin(), tune.begin() + notes), beat, up); }

// It never stops wholly, and no gust is like the one before.
void blow_wind(Score& score, float beats, float low, float high, float gain) {
  Random& random = score.random();
  for (float beat = 0; beat < beats;) {
    const float t = std::min(random.between(6, 17), score.seconds(beats - beat) + 2);
    const Curve edge{{0, random.scaled(low, high)},
                     {t * 0.35f, random.scaled(low, high) * 1.3f},
                     {t * 0.7f, random.scaled(low, high)},
                     {t, low}};
    const Curve strength{{0, 0},
                         {t * random.between(0.15f, 0.4f), random.between(0.35f, 1)},
                         {t * 0.55f, random.between(0.15f, 0.5f)},
                         {t * random.between(0.65f, 0.8f), random.between(0.25f, 0.9f)},
                         {t, 0}};
    score.lay(noise(random, t).band(edge, 1.6f).shape(strength), beat, {gain, 0.8f * random.swing(), 0.5f});
    beat += t * random.between(0.4f, 0.75f) / score.seconds(1);
  }
}

// Something far away that one would rather not name.
void far_away(Score& score, float beats, int times, float gain, const std::function<Signal(Random&)>& make) {
  for (int i = 0; i < times; ++i) {
    Random& random = score.random();
    score.lay(make(random).low(1600),
              beats * (static_cast<float>(i) + 0.6f * random.unit() + 0.2f) / static_cast<float>(times),
              {gain, 0.9f * random.swing(), 1.2f});
  }
}

struct Piece {
  const char* group;
  const char* name;
  float tempo;
  float beats;
  Score::End end;
  float level;
  float hall;
  std::function<void(Score&)> write;
};

constexpr auto loops = Score::End::loops;
constexpr auto rings_out = Score::End::rings_out;

const std::vector<Piece> pieces{
    // ---- menus: a house by night, seen from outside ----
    {"menus", "music_menu", 66, 96, loops, -23, 3.f,
     [](Score& s) {
       s.play(drone, melody("d2 32 d2 32 d2 32"), {0.35f, 0, 0.3f});
       s.play(piano, softer(tune, 0.9f) + softer(tune_bass, 0.6f), {0.8f, -0.1f, 0.5f});
       s.play(strings,
              softer(moved(tune_chords, eight_bars), 0.7f) + softer(moved(window_chords, eight_bars * 2), 0.8f),
              {0.5f, 0, 0.5f, 0.6f});
       s.play(piano,
              softer(moved(broken(tune_chords, 1, 0.4f, 12), eight_bars), 1) +
                  softer(moved(window_bass, eight_bars * 2, 12), 0.6f),
              {0.7f, 0.1f, 0.5f});
       s.play(music_box, softer(moved(tune, eight_bars, 12), 0.6f), {0.5f, 0.3f, 0.7f});
       s.play(lone_voice, softer(moved(window, eight_bars * 2), 0.7f), {0.55f, -0.2f, 0.8f});
       blow_wind(s, 96, 200, 700, 0.12f);
     }},
    {"menus", "music_menuNewYear", 104, 96, loops, -23, 2.4f,
     [](Score& s) {
       // Skating.
       s.play(music_box, moved(waltz, 0, 12) + softer(moved(waltz, 48, 12), 0.9f), {0.7f, 0.2f, 0.5f});
       s.play(soft_pluck, repeated(waltz_bars, 48, 2), {0.4f, -0.3f, 0.3f});
       s.play(low_pluck, repeated(waltz_bass, 48, 2), {0.6f, 0, 0.2f});
       s.play(strings, softer(moved(waltz, 48), 0.7f), {0.5f, -0.1f, 0.5f});
       s.play(shaker, repeated(rhythm("o.x.x.", 0.5f), 3, 32), {0.5f, 0.5f, 0.2f});
       s.play(bell, melody("- 48 d5 3 - 21 a4 3 - 21"), {0.25f, 0.4f, 0.8f});
     }},
    {"menus", "music_pause", 50, 40, rings_out, -27, 4.f,
     [](Score& s) {
       s.play(wet_glass, melody("d4+a4 8 d4+bb4 8 g4+bb4 8 c#4+a4 8 d4+a4 7"), {0.5f, 0, 0.6f, 0.5f});
       s.play(piano, hint(7, 2) + softer(hint(3, 18, 5), 0.8f) + softer(hint(5, 29), 0.7f), {0.5f, 0, 0.7f});
     }},
    {"menus", "music_disclaimer", 60, 10.5f, rings_out, -22, 1.2f,
     [](Score& s) {
       s.play(drone, melody("d2 10 "), {0.7f, 0, 0.3f});
       s.play(piano, melody("a4, 1.5 bb4, .5 a4, 1.7"), {0.6f, 0, 0.8f});
       s.play(trembling_strings, melody("- 3.7 d4+eb4+a4! 5.5"), {0.6f, 0, 0.5f, 0.7f});
       s.play(heartbeat, melody("- 3.7 d2! 1 d2! 1 d2 1 d2 1.2 d2, 1.2"), {1, 0, 0.2f});
       s.play(big_drum, melody("- 3.7 d2! 1"), {0.9f, 0, 0.8f});
     }},
    {"menus", "music_specialTamsel", 78, 64, loops, -22, 2.2f,
     [](Score& s) {
       s.play(old_piano, softer(tune, 0.9f) + softer(moved(window, eight_bars), 0.8f), {0.7f, -0.1f, 0.4f});
       s.play(bass, tune_bass + moved(window_bass, eight_bars), {0.6f, 0, 0.1f});
       s.play(strings, softer(tune_chords + moved(window_chords, eight_bars), 0.6f), {0.4f, 0, 0.5f, 0.6f});
       s.play(kick, repeated(rhythm("X......x..x....."), 4, 16), {0.6f, 0, 0.05f});
       s.play(snare, repeated(rhythm("....x.......x..o"), 4, 16), {0.5f, 0.1f, 0.2f});
       s.play(hat, repeated(rhythm("o.xoo.x.o.xoo.xo"), 4, 16), {0.7f, 0.4f, 0.1f});
     }},
    {"menus", "music_specialOrvane", 112, 96, loops, -21, 1.6f,
     [](Score& s) {
       // A birthday among machines.
       s.play(square_lead, tune + moved(window, eight_bars) + softer(moved(tune, eight_bars * 2, 12), 0.8f),
              {0.5f, 0, 0.3f});
       s.play(
           bass,
           broken(softer(tune_bass + moved(window_bass, eight_bars) + moved(tune_bass, eight_bars * 2), 1), 0.5f, 0.7f),
           {0.42f, 0, 0.05f});
       s.play(
           soft_pluck,
           broken(tune_chords + moved(window_chords, eight_bars) + moved(tune_chords, eight_bars * 2), 0.5f, 0.5f, 12),
           {0.5f, 0.4f, 0.3f, 0.3f});
       s.play(strings, moved(softer(tune_chords, 0.7f), eight_bars * 2), {0.5f, 0, 0.4f, 0.6f});
       s.play(kick, repeated(rhythm("X...x...X...x..."), 4, 24), {0.6f, 0, 0.05f});
       s.play(snare, repeated(rhythm("....x.......x..."), 4, 24), {0.5f, 0, 0.15f});
       s.play(hat, repeated(rhythm("o.x.o.x.o.x.o.xx"), 4, 24), {0.8f, 0.4f, 0.1f});
     }},
    {"menus", "music_levelEnd", 60, 20, loops, -23, 3.f,
     [](Score& s) {
       s.play(drone, melody("d2 9 c#2 9"), {0.7f, 0, 0.3f});
       s.play(trembling_strings, melody("d4+a4, 5 d4+bb4, 5 c#4+a4, 5 c#4+g4, 5"), {0.4f, 0, 0.6f, 0.7f});
       s.play(old_piano, hint(3, 2) + hint(3, 12, -1), {0.5f, 0.2f, 0.8f});
       s.play(heartbeat, repeated(melody("d2, 2"), 2, 10), {0.6f, 0, 0.1f});
     }},
    {"menus", "music_deathScreen", 54, 48, loops, -23, 4.f,
     [](Score& s) {
       s.play(drone, melody("d2 14 - 2 bb1 14 - 2 a1 14 - 2"), {0.6f, 0, 0.3f});
       s.play(old_piano, softer(slower(hint(7, 1, -12), 2), 0.8f) + softer(hint(4, 36, -12), 0.6f), {0.6f, 0, 0.7f});
       s.play(choir, melody("- 16 d4+f4, 8 bb3+f4, 8 a3+c#4, 14"), {0.35f, 0, 0.9f, 0.6f});
       blow_wind(s, 48, 150, 500, 0.2f);
     }},
    {"menus", "music_arcadeTheme", 120, 128, loops, -21, 1.6f,
     [](Score& s) {
       s.play(growling_bass, repeated(broken(tune_bass, 0.5f, 0.7f), eight_bars, 4), {0.42f, 0, 0.05f});
       s.play(kick, repeated(rhythm("X..x..x.X..x...."), 4, 32), {0.7f, 0, 0.05f});
       s.play(snare, repeated(rhythm("....X.......X..o"), 4, 32), {0.55f, 0, 0.15f});
       s.play(hat, repeated(rhythm("x.xxx.xxx.xxx.xx"), 4, 32), {0.6f, 0.4f, 0.1f});
       s.play(soft_pluck,
              moved(broken(tune_chords, 0.25f, 0.5f, 12), eight_bars) +
                  moved(broken(tune_chords, 0.25f, 0.5f, 12), eight_bars * 3),
              {0.4f, 0.3f, 0.3f, 0.3f});
       s.play(square_lead, moved(tune, eight_bars) + moved(window, eight_bars * 2), {0.45f, -0.1f, 0.3f});
       s.play(horns, softer(moved(tune, eight_bars * 3), 1), {0.5f, 0.1f, 0.3f});
       s.play(strings, softer(repeated(tune_chords, eight_bars, 4), 0.7f), {0.35f, 0, 0.4f, 0.6f});
     }},
    {"menus", "music_arc", 100, 16, loops, -23, 2.f,
     [](Score& s) {
       s.play(piano, hint(7, 0), {0.7f, 0, 0.5f});
       s.play(strings, melody("d3+f3+a3 8 d3+f3+bb3 8"), {0.5f, 0, 0.5f, 0.6f});
       s.play(big_drum, melody("d2 8 d2, 8"), {0.6f, 0, 0.4f});
     }},

    // ---- levels: places that were there before ----
    {"levels", "music_intro", 62, 64, loops, -24, 3.6f,
     [](Score& s) {
       s.play(drone, melody("d2 32 bb1 16 a1 16"), {0.5f, 0, 0.3f});
       s.play(piano, softer(hint(3, 4), 0.8f) + softer(hint(7, 20), 0.8f) + softer(hint(3, 40, 5), 0.7f),
              {0.6f, 0.1f, 0.8f});
       s.play(wet_glass, melody("- 12 a5, 6 - 14 f5, 6 - 10 e5, 8"), {0.3f, 0.5f, 0.9f});
       blow_wind(s, 64, 180, 600, 0.25f);
     }},
    {"levels", "music_intro2", 70, 64, loops, -23, 3.f,
     [](Score& s) {
       s.play(strings, softer(tune_chords + moved(window_chords, eight_bars), 0.5f), {0.5f, 0, 0.6f, 0.6f});
       s.play(low_pluck, tune_bass + moved(window_bass, eight_bars), {0.6f, 0, 0.2f});
       s.play(piano, softer(moved(tune, eight_bars), 0.7f), {0.6f, 0, 0.6f});
       s.play(heartbeat, repeated(melody("d2, 4"), 4, 16), {0.5f, 0, 0.1f});
     }},
    {"levels", "music_ambient1", 88, 228, loops, -26, 4.f,
     [](Score& s) {
       // Behind some wall of the mansion they still dance. One listens, and then it is only the clock.
       constexpr float guests = sixteen_turns, alone = 2 * sixteen_turns + 12, toy = 3 * sixteen_turns,
                       last = 4 * sixteen_turns + 6;
       const auto behind_walls = [&](Instrument instrument, const Phrase& phrase, float gain, float place) {
         for (const Note& note : phrase)
           s.lay(instrument(s.random(), 440 * std::exp2((note.pitch - 69) / 12), s.seconds(note.beats), note.strength)
                     .low(1500),
                 note.beat, {gain, place, 0.9f});
       };
       s.play(rim, softer(repeated(rhythm("x.....", 0.5f), 3, 72), 0.4f), {0.35f, 0.5f, 0.3f});
       behind_walls(low_pluck, moved(waltz_bass, 12) + moved(waltz_bass, guests + 12), 0.6f, -0.1f);
       behind_walls(old_piano, softer(moved(waltz_bars, 12), 0.5f) + softer(moved(waltz_bars, guests + 12), 0.6f), 0.5f,
                    -0.3f);
       behind_walls(old_piano, moved(Phrase(waltz.begin(), waltz.begin() + 7), 36) + moved(waltz, guests + 12), 0.8f,
                    -0.2f);
       s.play(strings, softer(moved(waltz, guests + 12, -12), 0.45f), {0.4f, 0.3f, 0.9f, 0.3f});
       // Nobody is there. Something heavy is moved on the floor above.
       s.play(drone, moved(melody("d2, 34 - 2 bb1, 22 - 2 a1, 20"), alone), {0.4f, 0, 0.3f});
       s.lay(struck(s.random(), iron, 0.4f, 0.3f).low(1200), alone + 9, {0.35f, -0.7f, 1.2f});
       s.lay(through(ticks(s.random(), 1.6f, 30), s.random(), board, 0.6f).low(1200), alone + 17, {0.5f, 0.7f, 1.1f});
       s.play(music_box, softer(moved(slower(window, 1.5f), toy, 0), 0.45f), {0.4f, 0.4f, 1});
       s.play(trembling_strings, softer(moved(melody("d4+a4 12 d4+bb4 12 c#4+a4 12 c#4+g4 10"), toy), 0.5f),
              {0.3f, -0.2f, 0.8f, 0.7f});
       behind_walls(old_piano, softer(moved(Phrase(waltz.begin(), waltz.begin() + 3), last), 0.8f), 0.7f, -0.2f);
     }},
    {"levels", "music_ambient3", 60, 208, loops, -26, 4.f,
     [](Score& s) {
       // The works sleep. Their whistle remembers how the tune began; one night it will know the rest.
       constexpr float shift = 48, rest = 100, alarm = 140;
       s.play(drone, melody("a1 46 - 4 bb1 22 - 2 g1 24 - 42 a1 30 - 2 g1 16 - 20"), {0.5f, 0, 0.3f});
       s.play(horns, softer(hint(3, 5, -12) + hint(4, 20, -12) + hint(7, 34, -12), 0.45f), {0.4f, 0.5f, 1.3f});
       s.play(broken_machine, repeated(melody("a1, 1.5 - 6.5"), 8, 12), {0.2f, -0.5f, 0.8f});
       s.play(strings, softer(moved(slower(tune, 1.5f), shift, -12), 0.6f), {0.6f, -0.2f, 0.8f});
       s.play(trembling_strings, softer(moved(slower(tune_chords, 1.5f), shift), 0.4f), {0.3f, 0.2f, 0.8f, 0.7f});
       // Nothing moves. Somebody breathes behind the boilers.
       s.play(bones, moved(scattered(s.random(), melody("a4 1"), 36, 0.2f, 0.2f, 0.5f), rest), {0.4f, 0, 0.9f, 0.9f});
       for (float beat : {rest + 7, rest + 19, rest + 33})
         s.lay(cry(s.random(), Throat{.pitch = s.random().scaled(90, 200), .breath = 0.7f}, "uou", 2,
                   Curve{{0, 1}, {1, 1.2f}, {2, 0.8f}}, Curve{{0, 0}, {1, 1}, {2, 0}})
                   .low(1400),
               beat, {0.35f, 0.8f * s.random().swing(), 1.2f});
       s.play(low_pluck, moved(repeated(melody("a1 1 a1, 1 - 1 bb1, 1"), 4, 12), alarm), {0.5f, 0, 0.3f});
       s.play(horns, softer(moved(slower(window, 1.5f), alarm, -12), 0.5f), {0.4f, 0.3f, 1});
     }},
    {"levels", "music_suspence1", 76, 64, loops, -23, 2.4f,
     [](Score& s) {
       s.play(low_pluck, repeated(melody("d2 1.5 d2, .5 eb2 1 d2, 1 - 4"), 8, 8), {0.7f, 0, 0.2f});
       s.play(trembling_strings, melody("- 8 a4 7 - 1 bb4 7 - 9 c#5 7 - 1 d5 7 - 1 eb5! 7 - 1"),
              {0.4f, 0.2f, 0.6f, 0.4f});
       s.play(rim, repeated(rhythm("o...o.o.o...o..."), 4, 16), {0.6f, 0.4f, 0.3f});
       s.play(heartbeat, repeated(melody("d2 4"), 4, 16), {0.7f, 0, 0.1f});
     }},
    {"levels", "music_cave", 58, 64, loops, -24, 5.f,
     [](Score& s) {
       s.play(drone, melody("e1 31 - 1 e1 31 - 1"), {0.6f, 0, 0.4f});
       s.play(flute,
              melody("- 6 e4 2 f4 1 e4 3 - 8 b3 2 c4 1 b3 1 g3 4 - 10 e4 1 f4 1 b4 4 - 6 a4 1 g4 1 f4 1 e4 5 - 6"),
              {0.45f, 0.2f, 1});
       for (int i = 0; i < 46; ++i)
         s.lay(drop(s.random(), s.random().scaled(500, 1700)), 64 * s.random().unit(),
               {0.14f, 0.9f * s.random().swing(), 1.4f});
       blow_wind(s, 64, 100, 300, 0.3f);
     }},
    {"levels", "music_crystal", 72, 64, loops, -24, 4.5f,
     [](Score& s) {
       const Phrase light = melody("b2+f#3+d4 8 b2+g3+d4 8 c#3+e3+a3 8 b2+f#3+a3 8");
       s.play(wet_glass, repeated(softer(moved(light, 0, 12), 0.6f), 32, 2), {0.5f, 0, 0.6f, 0.7f});
       s.play(ice,
              softer(broken(moved(light, 32, 24), 0.5f, 0.35f), 1) +
                  scattered(s.random(), melody("b5 1 f#5 1 d6 1 a5 1"), 32, 0.4f, 1, 0.5f),
              {0.4f, 0.2f, 0.9f, 0.7f});
       s.play(drone, melody("b1 31 - 1 b1 31 - 1"), {0.35f, 0, 0.3f});
     }},
    {"levels", "music_graveyard", 56, 64, loops, -24, 4.5f,
     [](Score& s) {
       s.play(bell, melody("a3 16 - 0 e3 16 a3 16 d3 16"), {0.4f, -0.4f, 0.9f});
       s.play(choir, softer(melody("- 4 a3+c4+e4 10 - 4 f3+a3+d4 10 - 4 e3+g#3+b3 10 - 6 a3+c4+e4 12 - 4"), 0.7f),
              {0.4f, 0, 1, 0.6f});
       s.play(strings, softer(moved(slower(hint(7, 0, -5), 1.5f), 36), 0.6f), {0.5f, 0.2f, 0.8f});
       blow_wind(s, 64, 250, 900, 0.35f);
     }},
    {"levels", "music_gravelanterns", 60, 60, loops, -24, 4.f,
     [](Score& s) {
       const Phrase toy = melody("b5 1 c6 .5 b5 .5 g5 1 a#5 1 f#5 1 g5 1 e5 2 b4 4");
       s.play(music_box, softer(toy + moved(toy, 15, -1) + moved(toy, 30) + moved(toy, 45, 1), 0.6f),
              {0.5f, 0.2f, 0.9f});
       s.play(drone, melody("e2 15 d#2 15 e2 15 f2 15"), {0.5f, 0, 0.3f});
       far_away(s, 60, 8, 0.3f, [](Random& r) { return struck(r, tin, 0.6f, r.between(1.2f, 2)); });
       blow_wind(s, 60, 250, 800, 0.2f);
     }},
    {"levels", "music_factory", 96, 96, loops, -23, 2.6f,
     [](Score& s) {
       s.play(broken_machine, repeated(melody("c#2 7 - 1 c#2 7 - 1 d2 7 - 1 c#2 7 - 1"), 32, 3), {0.5f, 0, 0.3f, 0.4f});
       s.play(steam, repeated(rhythm("x.......o......."), 4, 24), {0.7f, -0.6f, 0.4f});
       s.play(anvil, repeated(rhythm("......o.....o..."), 8, 12), {0.5f, 0.6f, 0.7f});
       s.play(heartbeat, repeated(rhythm("x.......x......."), 4, 24), {0.6f, 0, 0.1f});
       s.play(horns, moved(softer(hint(7, 0, -13), 0.7f), 32) + moved(softer(hint(7, 0, -13), 0.8f), 64),
              {0.5f, 0, 0.7f});
     }},
    {"levels", "music_bridge", 64, 64, loops, -24, 4.f,
     [](Score& s) {
       s.play(strings,
              softer(slower(melody("d3+a3 4 d3+bb3 4 e3+c4 4 f3+d4 4"), 2), 0.5f) +
                  softer(slower(moved(melody("g3+d4 4 f3+c4 4 e3+bb3 4 c#3+a3 4"), 16), 2), 0.6f),
              {0.6f, 0, 0.6f, 0.6f});
       s.play(lone_voice, softer(moved(slower(hint(7, 0), 2), 40), 0.6f), {0.4f, 0.1f, 1});
       blow_wind(s, 64, 300, 1300, 0.5f);
       far_away(s, 64, 5, 0.4f, [](Random& r) { return through(ticks(r, 0.8f, 40), r, board, 0.8f); });
     }},
    {"levels", "music_newyear", 92, 96, loops, -23, 2.6f,
     [](Score& s) {
       // The hall is decorated and nobody has come.
       const Phrase carol =
           melody("f4 1 a4 1 c5 1 d5 2 c5 1 a4 1 bb4 1 g4 1 a4 3 f4 1 a4 1 c5 1 f5 2 d5 1 c5 1 a4 1 g4 1 f4 3");
       const Phrase under = melody("f3+a3 3 f3+bb3 3 e3+g3 3 f3+a3 3 f3+a3 3 f3+bb3 3 e3+bb3 3 f3+a3 3");
       s.play(music_box, softer(repeated(moved(carol, 0, 12), 24, 4), 0.7f), {0.5f, 0.2f, 0.6f});
       s.play(strings, softer(repeated(under, 24, 2) + moved(repeated(moved(under, 0, -1), 24, 2), 48), 0.55f),
              {0.5f, 0, 0.6f, 0.6f});
       s.play(shaker, repeated(rhythm("x.o.o.", 0.5f), 3, 32), {0.4f, 0.5f, 0.3f});
       s.play(drone, moved(melody("d2 44 "), 50), {0.5f, 0, 0.3f});
     }},

    // ---- hells: what waits behind the places ----
    {"hells", "music_pandemonium", 100, 96, loops, -21, 3.f,
     [](Score& s) {
       s.play(growling_bass, repeated(melody("d1 2 d1 1 eb1 1 d1 2 f#1 1 eb1 1"), 8, 12), {0.6f, 0, 0.15f});
       s.play(choir, repeated(melody("d3+a3+d4! 7 - 1 eb3+bb3+eb4! 7 - 1 d3+a3+f#4! 7 - 1 c3+g3+eb4! 7 - 1"), 32, 3),
              {0.45f, 0, 0.9f, 0.6f});
       s.play(big_drum, repeated(rhythm("X.....x.X..x..x."), 4, 24), {0.7f, 0, 0.4f});
       s.play(anvil, repeated(rhythm("....x..........."), 4, 24), {0.4f, 0.5f, 0.6f});
       s.play(horns, moved(softer(hint(7, 0, -12), 1), 32) + moved(softer(hint(7, 0, -11), 1), 64), {0.5f, 0, 0.6f});
       far_away(s, 96, 10, 0.2f, [](Random& r) {
         return cry(r, Throat{.pitch = r.scaled(120, 400), .rough = 0.5f, .press = 0.8f}, "aeo", 1.6f,
                    Curve{{0, 1.4f}, {1.6f, 0.8f}}, Curve{{0, 0}, {0.3f, 1}, {1.6f, 0}});
       });
     }},
    {"hells", "music_personalHell", 58, 64, loops, -22, 4.f,
     [](Score& s) {
       // The tune backwards, and one's own heart.
       Phrase back = tune;
       for (Note& note : back) note.beat = eight_bars - note.beat - note.beats;
       s.play(old_piano, softer(back, 0.7f) + softer(moved(back, eight_bars, -1), 0.7f), {0.6f, 0, 0.8f});
       s.play(drone, melody("d1 31 - 1 c#1 31 - 1"), {0.7f, 0, 0.3f});
       s.play(heartbeat, repeated(melody("d2 1.5"), 2, 32), {0.9f, 0, 0.1f});
       s.play(trembling_strings, melody("- 16 d5+eb5, 14 - 18 c#5+d5 15 - 1"), {0.35f, 0, 0.8f, 0.8f});
       far_away(s, 64, 7, 1, [](Random& r) {
         return say(r, Throat{.pitch = 205, .breath = 0.8f, .pace = 0.7f}, "ze:ri. 'ze:ri.").reversed();
       });
     }},
    {"hells", "music_sorcery", 90, 60, loops, -21, 2.8f,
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
    {"hells", "music_maniac", 144, 96, loops, -20, 1.4f,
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
    {"hells", "music_sanity", 52, 44, loops, -24, 4.f,
     [](Score& s) {
       s.play(music_box, softer(hint(7, 2, 12), 0.6f) + softer(hint(7, 24, 11), 0.6f), {0.5f, 0.3f, 0.9f});
       s.play(trembling_strings, melody("bb4+b4, 10 - 1 a4+bb4, 10 - 1 g#4+a4, 10 - 1 a4+bb4 10 - 1"),
              {0.35f, 0, 0.7f, 0.8f});
       s.play(drone, melody("d2 21 - 1 eb2 21 - 1"), {0.5f, 0, 0.3f});
       far_away(s, 44, 8, 1.2f, [](Random& r) {
         return say(r, Throat{.pitch = 200, .breath = 1, .pace = 1.1f}, "sa 'vi:de, 'si:a. 'se:.");
       });
     }},
    {"hells", "music_nightmarebegin", 80, 48, loops, -21, 2.6f,
     [](Score& s) {
       s.play(drone, melody("d1 23 - 1 eb1 23 - 1"), {0.8f, 0, 0.3f});
       s.play(trembling_strings,
              melody("d4+eb4, 8 d4+eb4+a4 8 d4+eb4+a4+bb4! 8 eb4+e4, 8 eb4+e4+bb4 8 eb4+e4+bb4+b4! 7 - 1"),
              {0.45f, 0, 0.5f, 0.8f});
       s.play(big_drum, repeated(melody("d2! 3 d2 1"), 4, 12), {0.8f, 0, 0.4f});
       s.play(horns, repeated(melody("- 6 d2+g#2! 2"), 8, 6), {0.7f, 0, 0.4f});
     }},
    {"hells", "music_boss1", 132, 128, loops, -20, 1.8f,
     [](Score& s) {
       s.play(growling_bass, repeated(melody("d1 .5 d1 .5 d2 .5 d1 .5 f1 .5 d1 .5 eb1 .5 d1 .5"), 4, 32),
              {0.6f, 0, 0.05f});
       s.play(kick, repeated(rhythm("X..x..X...x.X..."), 4, 32), {0.7f, 0, 0.05f});
       s.play(snare, repeated(rhythm("....X.......X.xx"), 4, 32), {0.6f, 0, 0.15f});
       s.play(horns, moved(softer(tune, 1.2f), eight_bars, -12) + moved(softer(tune, 1.2f), eight_bars * 3, -12),
              {0.55f, 0, 0.4f});
       s.play(power_chord, repeated(melody("d2! 1.5 - 6.5 eb2! 1.5 - 6.5 bb1! 1.5 - 6.5 a1! 1.5 - 6.5"), 32, 4),
              {0.45f, 0, 0.2f});
       s.play(choir, moved(melody("d4+f4+a4! 8 eb4+g4+bb4! 8 d4+f4+bb4! 8 c#4+e4+a4! 8"), eight_bars * 2),
              {0.45f, 0, 0.7f, 0.6f});
       s.play(trembling_strings, repeated(tune_chords, eight_bars, 4), {0.35f, 0, 0.4f, 0.6f});
     }},
    {"hells", "music_eldritchcube", 66, 44, loops, -23, 5.f,
     [](Score& s) {
       // Five against four: it turns, and never arrives.
       s.play(ice, repeated(melody("d5 1 g#5 1 c#5 1 g5 1 c5 1.5"), 5.5f, 8), {0.45f, 0.3f, 0.9f, 0.5f});
       s.play(wet_glass, repeated(melody("d4+g#4 10 - 1 c#4+g4 10 - 1"), 22, 2), {0.5f, 0, 0.7f, 0.7f});
       s.play(drone, melody("g#1 21 - 1 d2 21 - 1"), {0.6f, 0, 0.3f});
     }},
    {"hells", "music_lost", 50, 48, loops, -25, 5.f,
     [](Score& s) {
       s.play(lone_voice, softer(melody("- 3 a4 3 bb4 1 a4 4 - 7 e4 3 f4 1 d4 5 - 8 a4 3 g#4 1 a4 4 - 5"), 0.6f),
              {0.5f, 0, 1.2f});
       s.play(drone, melody("d2 46 - 2"), {0.5f, 0, 0.3f});
       blow_wind(s, 48, 150, 700, 0.4f);
     }},
    {"hells", "music_organ_a", 76, 64, loops, -22, 5.f,
     [](Score& s) {
       s.play(organ, softer(tune_chords + moved(window_chords, eight_bars), 0.7f), {0.4f, 0, 0.7f, 0.4f});
       s.play(organ, tune_bass + moved(window_bass, eight_bars), {0.5f, 0, 0.6f});
       s.play(small_organ, tune + moved(window, eight_bars), {0.5f, 0.1f, 0.7f});
     }},
    {"hells", "music_organ_b", 92, 64, loops, -21, 5.f,
     [](Score& s) {
       // The runs come in; somebody has sat down at the second manual.
       s.play(organ, softer(broken(tune_chords + moved(window_chords, eight_bars), 0.25f, 0.45f, 12), 1),
              {0.4f, 0.3f, 0.6f, 0.2f});
       s.play(organ, tune_bass + moved(window_bass, eight_bars), {0.6f, 0, 0.6f});
       s.play(small_organ, moved(tune, eight_bars) + window, {0.5f, -0.2f, 0.7f});
     }},
    {"hells", "music_organ_c", 108, 64, loops, -20, 5.f,
     [](Score& s) {
       s.play(organ, broken(moved(tune_chords + moved(window_chords, eight_bars), 0, 12), 0.25f, 0.55f),
              {0.4f, 0.3f, 0.5f, 0.2f});
       s.play(organ, softer(tune_chords + moved(window_chords, eight_bars), 1), {0.4f, -0.2f, 0.6f, 0.3f});
       s.play(organ, broken(tune_bass + moved(window_bass, eight_bars), 1, 0.8f), {0.6f, 0, 0.5f});
       s.play(choir, softer(tune + moved(window, eight_bars), 1.1f), {0.5f, 0, 0.8f, 0.5f});
       s.play(big_drum, repeated(melody("d2! 4 d2 2 d2 2"), 8, 8), {0.6f, 0, 0.5f});
     }},

    // ---- people: each has one instrument ----
    {"people", "music_abel", 84, 64, loops, -23, 2.4f,
     [](Score& s) {
       // A friendly walk, one leg shorter than the other.
       s.play(soft_pluck,
              repeated(melody("d3 1 f3+a3 .5 f3+a3, .5 a2 1 f3+a3 1 g2 1 g3+bb3 .5 g3+bb3, .5 a2 1 e3+a3 1"), 8, 8),
              {0.6f, -0.2f, 0.3f});
       s.play(
           flute,
           repeated(
               melody(
                   "a4 1 d5 .5 c#5 .5 d5 1 a4 1 bb4 .5 a4 .5 g4 1 a4 2 a4 1 d5 .5 e5 .5 f5 1 d5 1 e5 .5 d5 .5 c#5 1 d5 2"),
               32, 2),
           {0.55f, 0.2f, 0.5f});
       s.play(rim, repeated(rhythm("o..o..o.o..o..x."), 4, 16), {0.5f, 0.4f, 0.2f});
     }},
    {"people", "music_cursedZoz", 60, 64, loops, -23, 4.f,
     [](Score& s) {
       s.play(lone_voice, softer(moved(tune, 0, 0), 0.7f), {0.5f, 0, 0.9f});
       s.play(trembling_strings, softer(repeated(tune_chords, eight_bars, 2), 0.6f), {0.4f, 0, 0.6f, 0.7f});
       s.play(old_piano, softer(moved(tune, eight_bars, -1), 0.6f), {0.5f, 0.1f, 0.8f});
       s.play(drone, melody("d2 31 - 1 c#2 31 - 1"), {0.5f, 0, 0.3f});
     }},
    {"people", "music_cursedClaudia", 88, 72, loops, -23, 3.f,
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
    {"people", "music_cursedDismas", 70, 64, loops, -23, 3.6f,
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
    {"people", "music_cursedGestas", 126, 96, loops, -22, 2.f,
     [](Score& s) {
       // He grins while he runs.
       s.play(
           harpsichord,
           repeated(melody("d4 .5 e4 .5 f4 .5 a4 .5 g#4 1 a4 1 bb4 .5 a4 .5 g4 .5 f4 .5 e4 1 c#4 1"), 8, 6) +
               moved(repeated(melody("a4 .5 bb4 .5 a4 .5 g#4 .5 a4 1 d5 1 c#5 .5 bb4 .5 g4 .5 e4 .5 d4 2"), 8, 6), 48),
           {0.6f, 0.1f, 0.4f});
       s.play(low_pluck, repeated(melody("d2 1 a2 1 d2 1 a2 1 g2 1 bb2 1 a1 1 a2 1"), 8, 12), {0.65f, 0, 0.2f});
       s.play(bones, repeated(rhythm("x.o.x.oox.o.xxo."), 4, 24), {0.7f, 0.4f, 0.2f});
       s.play(strings, softer(repeated(melody("- 16 d4+a4 8 bb3+g4 4 c#4+a4 4"), 32, 3), 0.7f), {0.4f, 0, 0.4f, 0.5f});
     }},
    {"people", "music_friendsMonsters", 112, 64, loops, -22, 2.f,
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
    {"people", "music_specialGuys", 118, 64, loops, -21, 1.6f,
     [](Score& s) {
       s.play(bass, repeated(melody("d2 .75 d2 .75 f2 .5 g2 1 a2 1 c3 .75 a2 .75 g2 .5 f2 1 e2 1"), 8, 8),
              {0.6f, 0, 0.05f});
       s.play(horns, moved(repeated(melody("a4 .5 - .5 a4 .5 c5 .5 - 1 d5 1 - 4"), 8, 6), 16), {0.5f, 0.2f, 0.3f});
       s.play(small_organ,
              repeated(melody("- .5 d4+f4+a4 .5 - 1 - .5 d4+f4+a4 .5 - 1 - .5 d4+g4+bb4 .5 - 1 - .5 c#4+e4+a4 .5 - 1"),
                       8, 8),
              {0.5f, -0.3f, 0.2f});
       s.play(kick, repeated(rhythm("X.....x.X......."), 4, 16), {0.6f, 0, 0.05f});
       s.play(snare, repeated(rhythm("....x..o....x..."), 4, 16), {0.5f, 0, 0.15f});
       s.play(hat, repeated(rhythm("x.oxx.oxx.oxx.ox"), 4, 16), {0.7f, 0.4f, 0.1f});
     }},
    {"people", "music_box", 80, 66, rings_out, -23, 1.6f,
     [](Score& s) {
       // Wound up once. The spring tires before the tune has ended.
       Phrase tired = moved(tune, 0, 12) + moved(broken(tune_chords, 1, 0.4f, 12), 0) +
                      moved(softer(hint(9, 0, 12), 0.9f), eight_bars);
       for (Note& note : tired) note.beat += 0.011f * note.beat * note.beat;
       std::erase_if(tired, [](const Note& note) { return note.beat > 60; });
       s.play(music_box, tired, {0.7f, 0, 0.3f, 0.1f});
       s.lay(through(ticks(s.random(), 0.9f, 60), s.random(), tin, 2.4f), 0, {0.5f, 0, 0.1f});
     }},
    {"people", "music_pianoPlayB", 72, 64, rings_out, -22, 2.4f,
     [](Score& s) {
       s.play(piano, softer(tune, 1) + softer(tune_bass, 0.7f) + softer(broken(moved(tune_chords, 0, 0), 1, 0.35f), 1),
              {0.8f, 0, 0.4f, 0.1f});
       s.play(piano,
              softer(moved(window + window_bass, eight_bars), 0.95f) +
                  moved(broken(window_chords, 0.5f, 0.4f), eight_bars),
              {0.8f, 0, 0.4f, 0.1f});
     }},
    {"people", "music_rave", 132, 144, rings_out, -18, 1.2f,
     [](Score& s) {
       // The tune can dance, too.
       s.play(kick, repeated(rhythm("X...X...X...X..."), 4, 36), {0.8f, 0, 0.03f});
       s.play(open_hat, moved(repeated(rhythm("..x...x...x...x."), 4, 32), 16), {0.9f, 0.3f, 0.1f});
       s.play(snare, moved(repeated(rhythm("....X.......X..."), 4, 32), 16), {0.6f, 0, 0.15f});
       s.play(bass, repeated(broken(moved(tune_bass, 0.25f), 0.5f, 0.8f), eight_bars, 4), {0.5f, 0, 0.03f});
       s.play(square_lead, moved(tune, eight_bars) + moved(window, eight_bars * 2) + moved(tune, eight_bars * 3, 12),
              {0.5f, 0, 0.3f});
       s.play(soft_pluck,
              moved(broken(tune_chords, 0.25f, 0.55f, 12), eight_bars * 2) +
                  moved(broken(tune_chords, 0.25f, 0.55f, 12), eight_bars * 3),
              {0.45f, 0.3f, 0.3f, 0.4f});
       s.play(power_chord, melody("- 128 d2! 2 d2! 2 d3! 4"), {0.5f, 0, 0.4f});
     }},
    {"people", "music_gift", 126, 16, rings_out, -19, 1.4f,
     [](Score& s) {
       s.play(
           music_box,
           melody(
               "d5 .5 f5 .5 a5 .5 d6 .5 c#6 .5 a5 .5 bb5 1 a5 .5 g5 .5 f5 .5 e5 .5 f5 1 a5 1 d6 .5 c#6 .5 d6 .5 e6 .5 f#6! 4"),
           {0.7f, 0.1f, 0.4f});
       s.play(soft_pluck, repeated(melody("d3+a3 1 f4 1 g3+bb3 1 a3+e4 1"), 4, 3) + melody("- 12 d3+a3+f#4 4"),
              {0.6f, -0.2f, 0.3f});
       s.play(shaker, repeated(rhythm("x.o.x.o."), 2, 6), {0.7f, 0.5f, 0.2f});
     }},

    // ---- endings ----
    {"endings", "music_theme", 76, 100, rings_out, -20, 3.f,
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
    {"endings", "music_endingGood", 72, 64, loops, -22, 3.4f,
     [](Score& s) {
       s.play(piano, softer(day, 0.8f) + softer(broken(sky, 1, 0.35f), 1), {0.7f, 0, 0.5f});
       s.play(strings, softer(moved(day, eight_bars), 0.8f) + softer(moved(sky, eight_bars), 0.6f), {0.6f, 0, 0.6f, 0.5f});
       s.play(low_pluck, day_bass + moved(day_bass, eight_bars), {0.5f, 0, 0.2f});
       s.play(flute, softer(moved(day, eight_bars, 12), 0.5f), {0.35f, 0.3f, 0.7f});
     }},
    {"endings", "music_theend", 58, 64, loops, -23, 4.f,
     [](Score& s) {
       s.play(old_piano, softer(tune, 0.7f) + softer(moved(tune_bass, eight_bars), 0.6f), {0.7f, 0, 0.7f});
       s.play(strings, softer(tune_chords + moved(tune_chords, eight_bars), 0.5f), {0.5f, 0, 0.6f, 0.6f});
       s.play(lone_voice, softer(moved(tune, eight_bars), 0.6f), {0.4f, 0.1f, 1});
       blow_wind(s, 64, 180, 600, 0.15f);
     }},
    // The roll of the credits is as long as these two.
    {"endings", "music_credits", 88, 304, rings_out, -20, 2.4f,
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
              {0.6f, 0.1f, 0.5f, 0.3f});
       s.play(horns, moved(tune, part(3)) + softer(moved(window, part(6), -12), 0.8f) + moved(tune, part(7)),
              {0.5f, 0, 0.4f});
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
    {"endings", "music_credits2", 64, 200, rings_out, -22, 4.f,
     [](Score& s) {
       // Then one does look back, at all who were there.
       constexpr auto part = [](int number) { return eight_bars * static_cast<float>(number); };
       s.play(drone, repeated(melody("d2 32"), eight_bars, 6), {0.4f, 0, 0.3f});
       s.play(piano,
              softer(tune, 0.8f) + softer(tune_bass, 0.6f) +
                  softer(moved(broken(window_chords, 1, 0.4f, 12), part(1)), 1) +
                  softer(moved(broken(sky, 1, 0.35f, 12), part(4)), 1) + softer(moved(tune, part(5)), 0.7f),
              {0.7f, 0, 0.6f});
       s.play(lone_voice, softer(moved(window, part(1)), 0.8f) + softer(moved(day, part(4)), 0.7f), {0.5f, -0.1f, 0.9f});
       s.play(music_box, softer(moved(tune, part(2), 12), 0.6f) + softer(moved(hint(5, 0, 12), part(5) + 24), 0.5f),
              {0.5f, 0.2f, 0.8f});
       s.play(old_piano, softer(moved(window, part(3)), 0.8f) + softer(moved(window_bass, part(3)), 0.6f),
              {0.6f, 0.2f, 0.6f});
       s.play(strings,
              softer(moved(window_chords, part(1)) + moved(tune_chords, part(2)) + moved(window_chords, part(3)) +
                         moved(sky, part(4)) + moved(tune_chords, part(5)),
                     0.6f),
              {0.5f, 0, 0.6f, 0.6f});
       s.play(bell, moved(melody("d3 8"), part(6)), {0.4f, 0, 1});
       blow_wind(s, 196, 200, 700, 0.15f);
     }},
};

}  // namespace

int main(int argc, char** argv) {
  return make_sounds(argc, argv, [&](const Tape& tape) {
    const std::string wanted = argc > 2 ? argv[2] : "";
    bool found = false;
    for (const Piece& piece : pieces) {
      if (wanted != piece.group) continue;
      found = true;
      Score score(piece.name, piece.tempo, piece.beats, piece.end);
      piece.write(score);
      if (piece.end == loops)
        tape.record_music(piece.name, piece.level, score.mixed(piece.hall));
      else
        tape.record(piece.name, piece.level, score.mixed(piece.hall));
    }
    if (!found) throw std::runtime_error("there is no group \"" + wanted + "\"");
  });
}
