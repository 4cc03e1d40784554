// The music of arcade runs: thirteen sets of ten parts. One part plays after another, chosen by what
// happens, so the parts of a set share tempo, key, chords and length, begin on the beat and end in a
// breath of silence. A key in the pocket adds a colour: steel is cold, brass is warm, copper burns.
//
//     make_arcade_music_sounds ASSETS SET
#include "kit/score.h"
#include "kit/tape.h"

#include <array>
#include <cmath>
#include <stdexcept>

using namespace sound;

namespace {

using Scale = std::array<int, 7>;
constexpr Scale minor{0, 2, 3, 5, 7, 8, 10};
constexpr Scale dark_minor{0, 1, 3, 5, 7, 8, 10};
constexpr Scale old_minor{0, 2, 3, 5, 7, 8, 11};
constexpr Scale hopeful_minor{0, 2, 3, 5, 7, 9, 10};
constexpr Scale desert{0, 1, 4, 5, 7, 8, 10};

// A tone of the scale, counted from the root of the bar's chord, and its length in beats.
struct Step {
  int tone;
  float beats;
};
constexpr int rest = -99;

struct Drums {
  Instrument player;
  const char* calm;  // one bar in sixteenths
  const char* fight;
  float gain;
  float place;
};

struct Set {
  const char* name;
  float tempo;
  int beats;   // in a bar
  float root;  // the lowest tonic, in semitones
  Scale scale;
  std::vector<int> chords;  // the chord of each bar, by the step of the scale it stands on
  std::vector<Step> motif;  // two bars
  const char* run;          // one bar of the low voice in eighths: tones of the scale, "." rests
  Instrument pad, low, lead, stab;
  Instrument steel, brass, copper;
  std::vector<Drums> drums;
  float hall;
};

const std::vector<Set>& sets() {
  static const std::vector<Set> all{
      // Something follows at a distance.
      {"1",
       92,
       4,
       38,
       minor,
       {0, 0, 5, 5, 3, 3, 4, 0},
       {{4, 1.5f}, {5, 0.5f}, {4, 1}, {2, 1}, {1, 1}, {0, 2}, {rest, 1}},
       "0..00.4.",
       strings,
       low_pluck,
       piano,
       horns,
       ice,
       soft_pluck,
       trembling_strings,
       {{kick, "o.......o.......", "X..x..x.X..x....", 0.8f, 0},
        {snare, "................", "....X.......X..o", 0.6f, 0.1f},
        {hat, "..o...o...o...o.", "x.o.x.o.x.o.x.oo", 0.7f, 0.4f}},
       1.8f},
      // The cave: water, stone and a breath in the dark.
      {"2",
       80,
       4,
       40,
       dark_minor,
       {0, 0, 1, 0, 0, 5, 1, 0},
       {{0, 1}, {1, 1}, {4, 2}, {3, 0.5f}, {1, 0.5f}, {0, 2}, {rest, 1}},
       "0...0.1.",
       drone,
       bass,
       flute,
       choir,
       ice,
       low_pluck,
       drone,
       {{bones, "o.....o....o....", "x..xx.o.x..xo.xo", 0.9f, -0.5f},
        {tom, "................", "X.....x.X...x.x.", 0.8f, 0.3f},
        {big_drum, "o...............", "X.......X.......", 0.7f, 0}},
       3.2f},
      // The mansion: a waltz for a house without guests.
      {"3",
       108,
       3,
       36,
       old_minor,
       {0, 0, 3, 3, 4, 4, 0, 0, 5, 3, 4, 0},
       {{4, 2}, {5, 1}, {4, 1}, {2, 1}, {0, 1}},
       "0.4.4.",
       strings,
       low_pluck,
       harpsichord,
       small_organ,
       music_box,
       old_piano,
       trembling_strings,
       {{rim, "....o...o...", "x...o.o.x.oo", 0.8f, 0.3f},
        {kick, "............", "X.....x.....", 0.8f, 0},
        {snare, "............", "....x...x...", 0.5f, 0}},
       2.2f},
      // The graveyard: bells, and someone counts the steps.
      {"4",
       72,
       4,
       33,
       minor,
       {0, 0, 5, 5, 3, 1, 4, 0},
       {{0, 2}, {2, 1}, {1, 1}, {0, 1}, {-1, 1}, {0, 2}},
       "0...0...",
       choir,
       low_pluck,
       bell,
       strings,
       wet_glass,
       soft_pluck,
       horns,
       {{heartbeat, "o.......o.......", "x...x...x...x...", 0.9f, 0},
        {tom, "................", "X..x..x.X..x.xxx", 0.8f, -0.2f},
        {rim, "............o...", "..x...x...x...xo", 0.6f, 0.5f}},
       3.4f},
      // The works: iron that still moves by itself.
      {"5",
       116,
       4,
       30,
       dark_minor,
       {0, 0, 0, 0, 1, 1, 0, 0, 3, 3, 1, 0},
       {{0, 0.5f}, {0, 0.5f}, {3, 1}, {1, 2}, {0, 0.5f}, {0, 0.5f}, {4, 1}, {3, 2}},
       "0.00.01.",
       broken_machine,
       growling_bass,
       square_lead,
       power_chord,
       wet_glass,
       soft_pluck,
       growling_bass,
       {{kick, "o.......o.......", "X...X...X...X.x.", 0.9f, 0},
        {anvil, "........o.......", "....x.......x..o", 0.8f, 0.4f},
        {steam, "o...............", "x.......o.......", 0.8f, -0.5f},
        {hat, "................", "..x...x...x...x.", 0.8f, 0.2f}},
       1.6f},
      // Where it began, and where it ends: the game's own theme.
      {"6",
       100,
       4,
       38,
       old_minor,
       {0, 5, 3, 4, 5, 2, 3, 0},
       {{4, 1.5f}, {5, 0.5f}, {4, 1}, {2, 1}, {1, 1.5f}, {2, 0.5f}, {0, 2}},
       "0.040.20",
       strings,
       bass,
       piano,
       strings,
       bell,
       soft_pluck,
       horns,
       {{big_drum, "o...............", "X.....x.X...x...", 0.8f, 0},
        {snare, "................", "....x..o....x.oo", 0.6f, 0},
        {shaker, "o...o...o...o...", "x.o.x.o.x.o.x.o.", 0.8f, 0.5f}},
       2.4f},
      // The organ plays, though nobody sits at it.
      {"7",
       104,
       4,
       31,
       old_minor,
       {0, 3, 4, 0, 5, 3, 4, 0},
       {{7, 0.5f}, {6, 0.25f}, {7, 0.25f}, {4, 1}, {5, 0.5f}, {4, 0.5f}, {2, 1}, {1, 0.5f}, {2, 0.5f}, {4, 1}, {0, 2}},
       "0.4.7.4.",
       small_organ,
       organ,
       organ,
       organ,
       bell,
       harpsichord,
       choir,
       {{big_drum, "o...............", "X.......x.......", 0.7f, 0},
        {tom, "................", "..x..x....x..xxx", 0.7f, 0.3f},
        {snare, "................", "....x.......x...", 0.5f, 0}},
       3.8f},
      // Crystal: light that cuts.
      {"8",
       88,
       4,
       35,
       hopeful_minor,
       {0, 0, 3, 3, 0, 5, 6, 0},
       {{4, 0.5f}, {6, 0.5f}, {7, 1}, {8, 2}, {7, 0.5f}, {4, 0.5f}, {5, 1}, {4, 2}},
       "0..4..7.",
       wet_glass,
       soft_pluck,
       ice,
       wet_glass,
       music_box,
       soft_pluck,
       strings,
       {{shaker, "o.....o.....o...", "x.oox.oox.oox.oo", 0.8f, -0.4f},
        {kick, "................", "X.....x...x.....", 0.8f, 0},
        {rim, "....o.......o...", "....x..x....x...", 0.7f, 0.3f}},
       3.f},
      // It runs, so one runs.
      {"9",
       126,
       4,
       40,
       minor,
       {0, 0, 0, 0, 5, 5, 3, 3, 6, 6, 4, 0},
       {{0, 0.75f}, {2, 0.75f}, {4, 0.5f}, {7, 1}, {6, 1}, {4, 0.75f}, {3, 0.75f}, {2, 0.5f}, {1, 2}},
       "00.00.07",
       strings,
       bass,
       square_lead,
       horns,
       ice,
       soft_pluck,
       trembling_strings,
       {{kick, "o.........o.....", "X.....x...X.....", 0.9f, 0},
        {snare, "................", "....X..o.o..X..o", 0.7f, 0},
        {hat, "o...o...o...o...", "x.xxx.xxx.xxx.xx", 0.7f, 0.3f}},
       1.6f},
      // Late, wet and out of tune.
      {"10",
       84,
       4,
       29,
       minor,
       {0, 0, 5, 4, 0, 0, 3, 4},
       {{2, 1}, {1, 0.5f}, {0, 1.5f}, {-2, 1}, {0, 1}, {2, 0.5f}, {4, 1.5f}, {rest, 1}},
       "0..0..-.",
       strings,
       low_pluck,
       old_piano,
       choir,
       ice,
       music_box,
       trembling_strings,
       {{kick, "o.........o.....", "X..x......Xx....", 0.9f, 0},
        {snare, "............o...", "....X.......X...", 0.8f, 0.1f},
        {hat, "o.o.o.o.o.o.o.o.", "x.xox.xxx.xox.xo", 0.6f, 0.4f}},
       2.f},
      // The factory keeps its own time.
      {"11",
       124,
       4,
       37,
       minor,
       {0, 0, 0, 0, 3, 3, 1, 1, 0, 0, 4, 0},
       {{0, 0.5f}, {4, 0.5f}, {0, 0.5f}, {5, 0.5f}, {4, 2}, {0, 0.5f}, {4, 0.5f}, {0, 0.5f}, {3, 0.5f}, {2, 2}},
       "0.0.0400",
       broken_machine,
       bass,
       horns,
       power_chord,
       ice,
       bell,
       growling_bass,
       {{steam, "o.......o.......", "x...o...x...o...", 0.9f, -0.5f},
        {anvil, "....o...........", "..x...x...x..x..", 0.8f, 0.5f},
        {kick, "o...............", "X...X...X...X...", 0.9f, 0},
        {snare, "................", "....X.......X...", 0.6f, 0}},
       1.8f},
      // Hell has all its doors open.
      {"12",
       138,
       4,
       38,
       desert,
       {0, 0, 1, 1, 0, 0, 3, 1, 0, 0, 1, 0},
       {{0, 0.5f}, {1, 0.5f}, {2, 1}, {1, 0.5f}, {0, 1.5f}, {4, 0.5f}, {5, 0.5f}, {4, 1}, {2, 0.5f}, {1, 1.5f}},
       "00010021",
       choir,
       growling_bass,
       horns,
       power_chord,
       bell,
       harpsichord,
       trembling_strings,
       {{kick, "o.....o.........", "XxX.x.xxXxX.x.xx", 0.8f, 0},
        {snare, "................", "....X.......X.xx", 0.8f, 0},
        {big_drum, "o.......o.......", "X.......x.......", 0.7f, -0.2f},
        {open_hat, "................", "x...x...x...x...", 0.8f, 0.3f}},
       2.2f},
      // The lanterns: a toy that winds itself up.
      {"L",
       60,
       3,
       35,
       old_minor,
       {0, 0, 3, 0, 5, 3, 4, 0},
       {{7, 1}, {8, 0.5f}, {7, 0.5f}, {4, 1}, {5, 1}, {3, 1}, {4, 1}},
       "0...4.",
       wet_glass,
       bass,
       music_box,
       trembling_strings,
       ice,
       soft_pluck,
       trembling_strings,
       {{heartbeat, "o...........", "x...x...x...", 0.9f, 0},
        {anvil, "........o...", "....o..ox...", 0.5f, 0.5f},
        {tom, "............", "X.xx..x.X.xx", 0.8f, -0.2f}},
       3.6f},
  };
  return all;
}

class Composer {
 public:
  explicit Composer(const Set& set)
      : set_(set), bar_(static_cast<float>(set.beats)), bars_(static_cast<int>(set.chords.size())) {}

  void record_all(const Tape& tape) const {
    const std::string prefix = std::string("music_arc") + set_.name + "_";
    tape.record_music(prefix + "intro", -24, intro(prefix + "intro"));
    constexpr std::array colors{"Non", "Blu", "Ylw", "Red"};
    for (int color = 0; color < 4; ++color) {
      const std::string suffix = colors[static_cast<std::size_t>(color)];
      tape.record_music(prefix + "amb" + suffix, -25, calm(prefix + "amb" + suffix, color));
      tape.record_music(prefix + "cbt" + suffix, -20, fight(prefix + "cbt" + suffix, color));
    }
    tape.record_music(prefix + "end", -19, end(prefix + "end"));
  }

 private:
  float tone(int step) const {
    const int octave = static_cast<int>(std::floor(static_cast<float>(step) / 7));
    return set_.root + 12 * static_cast<float>(octave) +
           static_cast<float>(set_.scale[static_cast<std::size_t>(step - 7 * octave)]);
  }

  int chord(int bar) const { return set_.chords[static_cast<std::size_t>(bar)]; }

  // Chords that move as little as they can: tones above the octave's middle fold down.
  Phrase chords(int octave, float strength, int first, int last) const {
    Phrase made;
    for (int bar = first; bar < last; ++bar) {
      int bars = 1;
      while (bar + bars < last && chord(bar + bars) == chord(bar)) ++bars;
      for (int step : {0, 2, 4}) {
        float pitch = tone(chord(bar) + step) + 12 * static_cast<float>(octave);
        if (pitch > set_.root + 12 * static_cast<float>(octave) + 10) pitch -= 12;
        made.push_back({static_cast<float>(bar) * bar_, static_cast<float>(bars) * bar_ - 0.5f, pitch, strength});
      }
      bar += bars - 1;
    }
    return made;
  }

  Phrase roots(int octave, float strength) const {
    Phrase made;
    for (int bar = 0; bar < bars_; ++bar) {
      const float pitch = tone(chord(bar)) + 12 * static_cast<float>(octave);
      made.push_back(
          {static_cast<float>(bar) * bar_, bar_ - 0.5f, pitch > set_.root + 7 ? pitch - 12 : pitch, strength});
    }
    return made;
  }

  Phrase run(int octave, float strength) const {
    Phrase made;
    const std::string_view written = set_.run;
    for (int bar = 0; bar < bars_; ++bar) {
      const int base = chord(bar) > 4 ? chord(bar) - 7 : chord(bar);
      for (std::size_t i = 0; i < written.size(); ++i)
        if (written[i] >= '0' && written[i] <= '9')
          made.push_back({static_cast<float>(bar) * bar_ + 0.5f * static_cast<float>(i), 0.45f,
                          tone(base + written[i] - '0') + 12 * static_cast<float>(octave),
                          i ? strength : strength + 0.15f});
    }
    return made;
  }

  Phrase motif(int octave, float strength, int bar) const {
    Phrase made;
    float beat = 0;
    const int base = chord(bar) > 3 ? chord(bar) - 7 : chord(bar);
    for (const Step& step : set_.motif) {
      if (step.tone != rest)
        made.push_back({static_cast<float>(bar) * bar_ + beat, step.beats * 0.96f,
                        tone(base + step.tone) + 12 * static_cast<float>(octave), strength});
      beat += step.beats;
    }
    return made;
  }

  // Broken chords, the shape of all three colours.
  Phrase broken(Random& random, int octave, float beats, float strength, float share) const {
    constexpr std::array shape{0, 4, 2, 7, 4, 9, 7, 4};
    Phrase made;
    const int notes = static_cast<int>(static_cast<float>(bars_) * bar_ / beats) - 1;
    for (int i = 0; i < notes; ++i) {
      const float beat = static_cast<float>(i) * beats;
      const int bar = static_cast<int>(beat / bar_);
      if (random.chance(share))
        made.push_back(
            {beat, beats * 0.95f,
             tone(chord(bar) + shape[static_cast<std::size_t>(i) % shape.size()]) + 12 * static_cast<float>(octave),
             i % 4 ? strength : strength + 0.15f});
    }
    return made;
  }

  void add_drums(Score& score, bool fighting) const {
    for (const Drums& drums : set_.drums) {
      const Phrase bar = rhythm(fighting ? drums.fight : drums.calm);
      Phrase all = repeated(bar, bar_, bars_);
      // The last moment belongs to the silence between two parts. Fights don't hold their breath for long.
      const float breath = fighting ? 0.2f : 0.75f;
      std::erase_if(all, [&](const Note& note) { return note.beat >= static_cast<float>(bars_) * bar_ - breath; });
      // In a fight they stand all round, but what beats low stays in the middle.
      const bool low = drums.player == kick || drums.player == big_drum || drums.player == heartbeat;
      const float width = fighting && !low ? 1.8f : 1;
      score.play(drums.player, all, {drums.gain, drums.place * width, 0.15f * width, low ? 0.05f : 0.25f});
    }
  }

  void add_color(Score& score, int color, bool fighting) const {
    Random random = score.random();
    const float strength = fighting ? 0.75f : 0.55f;
    if (color == 1)
      score.play(set_.steel, broken(random, 3, fighting ? 0.5f : 1, strength, fighting ? 0.8f : 0.6f),
                 {fighting ? 0.55f : 0.75f, 0.5f, 0.6f, 0.3f});
    if (color == 2)
      score.play(set_.brass, broken(random, 2, 0.5f, strength, fighting ? 0.95f : 0.75f),
                 {fighting ? 0.65f : 0.85f, -0.4f, 0.35f, 0.2f});
    if (color == 3) {
      // The half-step that doesn't want to be there.
      Phrase burning;
      for (int bar = 0; bar < bars_; ++bar) {
        const float pitch = tone(chord(bar) > 3 ? chord(bar) - 7 : chord(bar)) + 12;
        const float at = static_cast<float>(bar) * bar_;
        burning.push_back({at, bar_ * 0.5f, pitch + 12, strength});
        burning.push_back({at + bar_ * 0.5f, bar_ * 0.5f - 0.4f, pitch + 13, strength + 0.1f});
      }
      score.play(set_.copper, burning, {fighting ? 0.5f : 0.7f, 0.3f, 0.4f, 0.1f});
      score.play(tom,
                 repeated(rhythm(fighting ? "x.xxx.xx" : "o.....oo", 0.25f, 40), 2,
                          static_cast<int>(static_cast<float>(bars_) * bar_ / 2) - 1),
                 {0.4f, -0.3f, 0.3f});
    }
  }

  Stereo calm(const std::string& name, int color) const {
    Score score(name, set_.tempo, static_cast<float>(bars_) * bar_, Score::End::stops);
    // Steel is cold: its chords lie an octave higher.
    score.play(set_.pad, chords(color == 1 ? 2 : 1, 0.45f, 0, bars_), {color ? 0.3f : 0.42f, 0, 0.5f, 0.6f});
    score.play(set_.low, roots(0, 0.6f), {0.6f, 0, 0.2f});
    add_drums(score, false);
    // This part may follow itself three times a minute. One tires of a tune, but not of a chord, so it comes once and
    // only with a key in the pocket, each time at another moment.
    if (color) score.play(set_.lead, motif(2, 0.6f, 2 * color - 2), {0.55f, -0.15f, 0.5f});
    add_color(score, color, false);
    return score.mixed(set_.hall);
  }

  Stereo fight(const std::string& name, int color) const {
    Score score(name, set_.tempo, static_cast<float>(bars_) * bar_, Score::End::stops);
    score.play(set_.pad, chords(1, 0.65f, 0, bars_), {0.38f, 0, 0.5f, 1});
    score.play(set_.low, run(0, 0.75f), {0.75f, 0, 0.08f});
    score.play(big_drum, {{0, 1, 45, 0.9f}, {static_cast<float>(bars_ / 2) * bar_, 1, 45, 0.8f}}, {0.7f, 0, 0.3f});
    add_drums(score, true);
    Phrase stabs;
    for (int bar = 0; bar < bars_; ++bar)
      for (float beat : {0.f, bar_ - 1.5f})
        if (beat == 0 || bar % 2)
          for (int step : {0, 4})
            stabs.push_back({static_cast<float>(bar) * bar_ + beat, 0.5f,
                             tone((chord(bar) > 3 ? chord(bar) - 7 : chord(bar)) + step) + 12, 0.8f});
    // Two of them, one on each side, and no two are tuned alike.
    for (float side : {-0.8f, 0.8f}) score.play(set_.stab, moved(stabs, 0, 0.08f * side), {0.42f, side, 0.35f, 0.2f});
    for (int bar = color % 2 ? 2 : 0; bar + 2 <= bars_; bar += 4)
      score.play(set_.lead, motif(2, 0.85f, bar), {0.6f, -0.15f, 0.3f});
    add_color(score, color, true);
    return score.mixed(set_.hall * 0.6f);
  }

  // First the place, then the tune, then the drums come nearer.
  Stereo intro(const std::string& name) const {
    Score score(name, set_.tempo, static_cast<float>(bars_) * bar_, Score::End::stops);
    const int half = bars_ / 2;
    score.play(set_.low, {{0, static_cast<float>(half) * bar_, set_.root, 0.6f}}, {0.7f, 0, 0.3f});
    score.play(drone, {{0, static_cast<float>(bars_) * bar_ - 1, set_.root, 0.6f}}, {0.5f, 0, 0.3f});
    score.play(set_.pad, chords(1, 0.5f, half, bars_), {0.42f, 0, 0.5f, 0.6f});
    score.play(set_.lead, motif(2, 0.6f, 1) + motif(2, 0.7f, half), {0.6f, 0, 0.6f});
    Phrase nearer;
    for (int beat = half * set_.beats; beat < bars_ * set_.beats - 1; ++beat) {
      const float part = static_cast<float>(beat - half * set_.beats) / static_cast<float>(half * set_.beats);
      nearer.push_back({static_cast<float>(beat), 1, 43, 0.2f + 0.7f * part});
      if (part > 0.6f) nearer.push_back({static_cast<float>(beat) + 0.5f, 1, 45, 0.7f * part});
    }
    score.play(tom, nearer, {0.7f, 0, 0.3f, 0.3f});
    return score.mixed(set_.hall);
  }

  // The last chord, while the void swallows the screen.
  Stereo end(const std::string& name) const {
    Score score(name, set_.tempo, 4.6f * set_.tempo / 60, Score::End::stops);
    Phrase last;
    for (int step : {0, 2, 4, 7, 8}) last.push_back({0, 2.2f * set_.tempo / 60, tone(step) + 12, 0.85f});
    score.play(set_.stab, last, {0.5f, 0, 0.5f, 0.5f});
    score.play(set_.pad, last, {0.5f, 0, 0.6f, 0.6f});
    score.play(set_.lead, {{0, 1, tone(4) + 24, 0.7f}, {1, 1, tone(2) + 24, 0.6f}, {2, 2, tone(0) + 24, 0.7f}},
               {0.5f, 0, 0.6f});
    score.play(set_.low, {{0, 2.5f * set_.tempo / 60, set_.root, 0.9f}}, {0.8f, 0, 0.3f});
    score.play(big_drum, {{0, 1, 45, 1}}, {1, 0, 0.5f});
    return score.mixed(set_.hall);
  }

  const Set& set_;
  float bar_;
  int bars_;
};

}  // namespace

int main(int argc, char** argv) {
  return make_sounds(argc, argv, [&](const Tape& tape) {
    const std::string wanted = argc > 2 ? argv[2] : "";
    for (const Set& set : sets())
      if (wanted == set.name) return Composer(set).record_all(tape);
    throw std::runtime_error("there is no set \"" + wanted + "\"");
  });
}
