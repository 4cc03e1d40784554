#include "tune.h"

namespace sound {

Phrase hint(int notes, float beat, float up) { return moved(Phrase(tune.begin(), tune.begin() + notes), beat, up); }

Phrase slower(Phrase phrase, float factor) {
  for (Note& note : phrase) {
    note.beat *= factor;
    note.beats *= factor;
  }
  return phrase;
}

Phrase broken(const Phrase& chords, float step, float strength, float up) {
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

Phrase scattered(Random& random, const Phrase& tones, float beats, float share, float length, float strength) {
  Phrase made;
  for (float beat = 0; beat < beats; beat += 1)
    if (random.chance(share))
      made.push_back({beat + (random.chance(0.3f) ? 0.5f : 0.f), length,
                      tones[static_cast<std::size_t>(random.whole(0, static_cast<int>(tones.size()) - 1))].pitch,
                      strength * random.between(0.7f, 1.1f)});
  return made;
}

}  // namespace sound
