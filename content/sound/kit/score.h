// Written music: notes in beats, played by the orchestra into a hall.
#pragma once

#include "instruments.h"

#include <map>
#include <string_view>
#include <tuple>
#include <vector>

namespace sound {

struct Note {
  float beat;
  float beats;
  float pitch;  // in semitones, 69 is the a of 440 Hz
  float strength = 0.7f;
};

using Phrase = std::vector<Note>;

// "a4 1.5 bb4 .5 - 2": a pitch or a rest and its beats; notes joined by "+" sound together. A "!" after
// a note plays it hard, a "," softly.
Phrase melody(std::string_view written, float start = 0);
// "X.x.o...": hard, plain and soft blows and rests, each `step` beats long.
Phrase rhythm(std::string_view written, float step = 0.25f, float pitch = 45);
Phrase moved(Phrase phrase, float beats, float semitones = 0);
Phrase repeated(const Phrase& phrase, float every, int times);
Phrase softer(Phrase phrase, float factor);
Phrase operator+(Phrase a, const Phrase& b);

struct Seat {
  float gain = 1;
  float place = 0;  // from -1, left, to 1, right
  float hall = 0.3f;
  float spread = 0;  // how far the notes of one player scatter
  float wall = 0;    // above this pitch nothing comes through what lies between; 0: one is in the same room
};

class Score {
 public:
  enum class End { rings_out, loops, stops };

  Score(std::string_view name, float beats_per_minute, float beats, End end);

  void play(Instrument instrument, const Phrase& phrase, Seat seat = {});
  // A sound that is no note: wind, whispers, a door far away.
  void lay(const Signal& sound, float beat, Seat seat = {});

  Stereo mixed(float hall_seconds = 2.2f, float hall_darkness = 0.45f);

  float seconds(float beats) const { return beats * 60 / tempo_; }
  Random& random() { return random_; }

 private:
  Random random_;
  float tempo_;
  float length_;
  End end_;
  Stereo dry_;
  Stereo hall_;
  // Players repeat themselves: a note that was played before is taken from here.
  std::map<std::tuple<Instrument, int, int, int, int, float>, Signal> played_;
};

}  // namespace sound
