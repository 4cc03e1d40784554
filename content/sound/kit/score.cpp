#include "score.h"

#include <algorithm>
#include <charconv>
#include <cmath>
#include <stdexcept>
#include <string>

namespace sound {

namespace {

float pitch_of(std::string_view name) {
  constexpr std::string_view letters = "c d ef g a b";
  const auto place = letters.find(name.empty() ? '?' : name[0]);
  if (place == std::string_view::npos || name.size() < 2 || name[0] == ' ')
    throw std::runtime_error("no such note: " + std::string(name));
  float pitch = static_cast<float>(place);
  if (name[1] == '#') pitch += 1;
  if (name[1] == 'b') pitch -= 1;
  return pitch + 12 * static_cast<float>(name.back() - '0' + 1);
}

std::string_view next_word(std::string_view& text) {
  const auto start = std::min(text.find_first_not_of(' '), text.size());
  const auto end = std::min(text.find(' ', start), text.size());
  const std::string_view word = text.substr(start, end - start);
  text.remove_prefix(end);
  return word;
}

}  // namespace

Phrase melody(std::string_view written, float start) {
  Phrase made;
  float beat = start;
  for (std::string_view word = next_word(written); !word.empty(); word = next_word(written)) {
    const std::string_view length = next_word(written);
    float beats = 0;
    if (std::from_chars(length.data(), length.data() + length.size(), beats).ec != std::errc{})
      throw std::runtime_error("no length after " + std::string(word));
    float strength = 0.7f;
    if (word.back() == '!') strength = 0.95f, word.remove_suffix(1);
    if (word.back() == ',') strength = 0.45f, word.remove_suffix(1);
    while (word != "-" && !word.empty()) {
      const auto plus = std::min(word.find('+'), word.size());
      made.push_back({beat, beats, pitch_of(word.substr(0, plus)), strength});
      word.remove_prefix(std::min(plus + 1, word.size()));
    }
    beat += beats;
  }
  return made;
}

Phrase rhythm(std::string_view written, float step, float pitch) {
  Phrase made;
  float beat = 0;
  for (char blow : written) {
    if (blow == ' ') continue;
    if (blow != '.') made.push_back({beat, step, pitch, blow == 'X' ? 1.f : blow == 'x' ? 0.7f : 0.4f});
    beat += step;
  }
  return made;
}

Phrase moved(Phrase phrase, float beats, float semitones) {
  for (Note& note : phrase) {
    note.beat += beats;
    note.pitch += semitones;
  }
  return phrase;
}

Phrase repeated(const Phrase& phrase, float every, int times) {
  Phrase made;
  for (int i = 0; i < times; ++i) made = std::move(made) + moved(phrase, every * static_cast<float>(i));
  return made;
}

Phrase softer(Phrase phrase, float factor) {
  for (Note& note : phrase) note.strength *= factor;
  return phrase;
}

Phrase operator+(Phrase a, const Phrase& b) {
  a.insert(a.end(), b.begin(), b.end());
  return a;
}

Score::Score(std::string_view name, float beats_per_minute, float beats, End end)
    : random_(name),
      tempo_(beats_per_minute),
      length_(beats * 60 / beats_per_minute),
      end_(end),
      dry_(length_),
      hall_(length_) {}

void Score::play(Instrument instrument, const Phrase& phrase, Seat seat) {
  for (const Note& note : phrase) {
    const float held = seconds(note.beats);
    const int variant = random_.whole(0, 1);
    const std::tuple key{instrument,
                         static_cast<int>(std::lround(note.pitch * 16)),
                         static_cast<int>(std::lround(held * 100)),
                         static_cast<int>(std::lround(note.strength * 8)),
                         variant,
                         seat.wall};
    auto found = played_.find(key);
    if (found == played_.end()) {
      Signal heard = instrument(random_, 440 * std::exp2((note.pitch - 69) / 12), held, note.strength);
      if (seat.wall > 0) heard = std::move(heard).low(seat.wall);
      found = played_.emplace(key, std::move(heard)).first;
    }
    Seat own = seat;
    own.place = std::clamp(seat.place + seat.spread * random_.swing(), -1.f, 1.f);
    own.gain *= random_.between(0.92f, 1.05f);
    const float late = note.beat > 0 ? random_.between(0, 0.009f) / seconds(1) : 0;
    lay(found->second, note.beat + late, own);
  }
}

void Score::lay(const Signal& sound, float beat, Seat seat) {
  const float at = seconds(beat);
  if (end_ == End::loops) {
    dry_.add_round(sound, at, seat.gain, seat.place);
    hall_.add_round(sound, at, seat.gain * seat.hall, seat.place * 0.6f);
  } else {
    dry_.add(sound, at, seat.gain, seat.place);
    hall_.add(sound, at, seat.gain * seat.hall, seat.place * 0.6f);
  }
}

Stereo Score::mixed(float hall_seconds, float hall_darkness) {
  const Stereo rings = reverb(hall_, hall_seconds, hall_darkness, hall_seconds);
  if (end_ == End::loops) {
    dry_.left.add_round(rings.left, 0);
    dry_.right.add_round(rings.right, 0);
    return std::move(dry_);
  }
  dry_.add(rings, 0, 1);
  if (end_ == End::stops)
    // The next part begins on the beat after the last, so this one has to be silent by then.
    for (Signal* side : {&dry_.left, &dry_.right})
      *side = std::move(*side).cut(length_).fade(0, 0.09f);
  return std::move(dry_);
}

}  // namespace sound
