#include "piece.h"

#include <algorithm>

#include "sound/kit/sources.h"

namespace sound {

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

void far_away(Score& score, float beats, int times, float gain, const std::function<Signal(Random&)>& make) {
  for (int i = 0; i < times; ++i) {
    Random& random = score.random();
    score.lay(make(random).low(1600),
              beats * (static_cast<float>(i) + 0.6f * random.unit() + 0.2f) / static_cast<float>(times),
              {gain, 0.9f * random.swing(), 1.2f});
  }
}

}  // namespace sound
