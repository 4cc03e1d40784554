#include "voice.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <numbers>

namespace sound {

namespace {

constexpr float pi = std::numbers::pi_v<float>;

// A mouth's shape: three resonances, how much of the larynx, of breath and of hiss is heard.
struct Mouth {
  float first, second, third;
  float voiced;
  float breath;
  float hiss;
  float hiss_pitch;
  float seconds;
};

Mouth mouth_for(char letter) {
  switch (letter) {
    case 'a':
      return {780, 1250, 2600, 1.f, 0.f, 0, 0, 0.12f};
    case 'e':
      return {520, 1900, 2650, 0.95f, 0.f, 0, 0, 0.11f};
    case 'i':
      return {310, 2350, 3100, 0.85f, 0.f, 0, 0, 0.10f};
    case 'o':
      return {500, 900, 2550, 0.95f, 0.f, 0, 0, 0.12f};
    case 'u':
      return {340, 780, 2450, 0.85f, 0.f, 0, 0, 0.11f};
    case 'x':
      return {520, 1450, 2500, 0.8f, 0.f, 0, 0, 0.07f};
    case 'm':
      return {240, 950, 2200, 0.4f, 0.f, 0, 0, 0.08f};
    case 'n':
      return {240, 1500, 2500, 0.4f, 0.f, 0, 0, 0.07f};
    case 'l':
      return {350, 1150, 2750, 0.6f, 0.f, 0, 0, 0.06f};
    case 'r':
      return {360, 1250, 1700, 0.6f, 0.f, 0, 0, 0.06f};
    case 'w':
      return {300, 700, 2300, 0.55f, 0.f, 0, 0, 0.05f};
    case 'y':
      return {280, 2250, 3050, 0.6f, 0.f, 0, 0, 0.05f};
    case 's':
      return {400, 1700, 2600, 0.f, 0.f, 0.22f, 7000, 0.1f};
    case 'S':
      return {400, 1800, 2500, 0.f, 0.f, 0.3f, 3300, 0.1f};
    case 'f':
      return {400, 1200, 2300, 0.f, 0.05f, 0.1f, 5200, 0.08f};
    case 'z':
      return {300, 1700, 2600, 0.4f, 0.f, 0.12f, 6500, 0.07f};
    case 'v':
      return {300, 1200, 2300, 0.4f, 0.f, 0.05f, 5000, 0.06f};
    case 'h':
      return {600, 1400, 2500, 0.f, 0.55f, 0, 0, 0.07f};
    case '!':
      return {650, 1400, 2500, 0.f, 1.1f, 0, 0, 0.07f};
    case 'k':
      return {350, 1900, 2500, 0.f, 0.f, 0.35f, 1900, 0.03f};
    case 't':
      return {350, 1800, 2700, 0.f, 0.f, 0.3f, 4600, 0.025f};
    case 'p':
      return {350, 900, 2300, 0.f, 0.1f, 0.2f, 900, 0.02f};
    case 'g':
      return {300, 1900, 2400, 0.35f, 0.f, 0.2f, 1800, 0.03f};
    case 'd':
      return {300, 1750, 2700, 0.35f, 0.f, 0.18f, 4000, 0.025f};
    case 'b':
      return {300, 850, 2300, 0.35f, 0.f, 0.1f, 800, 0.025f};
    default:
      return {500, 1450, 2500, 0.f, 0.f, 0, 0, 0.06f};
  }
}

bool stops_the_air(char letter) { return std::string_view("ktpgdb").find(letter) != std::string_view::npos; }

struct Moment {
  float seconds;
  Mouth mouth;
  float stress;
};

struct Resonator {
  float gain = 0, feed = 0, back = 0, now = 0, before = 0;

  void tune(float pitch, float width) {
    const float keep = std::exp(-pi * width / rate);
    back = -keep * keep;
    feed = 2 * keep * std::cos(2 * pi * std::min(pitch, rate * 0.46f) / rate);
    gain = 1 - feed - back;
  }

  float ring(float in) {
    const float out = gain * in + feed * now + back * before;
    before = now;
    now = out;
    return out;
  }
};

// Speaks a row of mouth shapes, each melting into the next.
Signal speak(Random& random, const Throat& throat, const std::vector<Moment>& moments, const Curve& melody,
             bool melody_over_line) {
  float total = 0;
  for (const Moment& moment : moments) total += moment.seconds;
  Signal made(total + 0.06f);

  std::array<Resonator, 5> formants;
  Resonator hissing;
  Mouth mouth = moments.front().mouth;
  mouth.voiced = mouth.breath = mouth.hiss = 0;
  float stress = 1, phase = 0, beat_gain = 1, wander = 0, shake_phase = random.unit(), tilt = 0, last = 0, inside = 0,
        step = 0;
  bool odd = false;
  std::size_t index = 0;
  float moment_end = moments.front().seconds;
  const float open = 0.72f - 0.3f * throat.press;

  for (std::size_t i = 0; i < made.data.size(); ++i) {
    const float time = static_cast<float>(i) / rate;
    while (index + 1 < moments.size() && time >= moment_end) moment_end += moments[++index].seconds;
    if (i % 32 == 0) {
      Mouth target = moments[index].mouth;
      if (time >= total) target.voiced = target.breath = target.hiss = 0;
      const float glide = 1 - std::exp(-32.f / (rate * 0.022f));
      const float snap = 1 - std::exp(-32.f / (rate * 0.007f));
      mouth.first += (target.first - mouth.first) * glide;
      mouth.second += (target.second - mouth.second) * glide;
      mouth.third += (target.third - mouth.third) * glide;
      mouth.voiced += (target.voiced - mouth.voiced) * (glide * 1.3f);
      mouth.breath += (target.breath - mouth.breath) * glide;
      mouth.hiss += (target.hiss - mouth.hiss) * snap;
      if (target.hiss_pitch > 0) mouth.hiss_pitch = target.hiss_pitch;
      stress += (moments[index].stress - stress) * glide;

      const float size = 1 / throat.size;
      formants[0].tune(mouth.first * size, 70 + 60 * throat.breath);
      formants[1].tune(mouth.second * size, 100 + 60 * throat.breath);
      formants[2].tune(mouth.third * size, 150);
      formants[3].tune(3700 * size, 250);
      formants[4].tune(4700 * size, 320);
      hissing.tune(std::min(mouth.hiss_pitch * std::sqrt(size), 12000.f), 900 + mouth.hiss_pitch * 0.2f);

      wander += (random.swing() - wander) * 0.02f;
      shake_phase += 32.f * 5.6f / rate;
      const float bend = melody.at(melody_over_line ? time / total : time);
      const float pitch = throat.pitch * bend * (0.92f + 0.08f * stress) *
                          (1 + 0.2f * wander * (0.2f + throat.rough) + throat.shake * std::sin(2 * pi * shake_phase));
      step = std::clamp(pitch / rate, 0.0003f, 0.2f);
    }
    phase += step * (1 + 0.06f * throat.rough * (beat_gain - 1));
    if (phase >= 1) {
      phase -= 1;
      odd = !odd;
      beat_gain = 1 + throat.rough * random.swing() - (odd ? throat.rough * 0.55f : 0);
    }
    // The larynx lets air through during the open share of each beat and shuts with a snap.
    const float part = phase / open;
    const float flow = part < 1 ? part * part * (1 - part) * 6.75f : 0;
    const float snap = flow - last;
    last = flow;
    const float bright = snap * (0.15f / std::max(step, 0.001f)) * (0.4f + 0.6f * throat.press) + flow * 0.25f;
    tilt += (bright - tilt) * (0.25f + 0.7f * throat.press);
    const float air = random.swing();
    const float in = tilt * beat_gain * mouth.voiced * (1 - 0.8f * throat.breath) * stress +
                     air * (mouth.breath * 0.35f + mouth.voiced * throat.breath * (0.12f + 0.5f * flow)) * stress;
    float out = in;
    for (Resonator& formant : formants) out = formant.ring(out);
    // Lips let high tones out more easily.
    made.data[i] = out - 0.55f * inside + hissing.ring(air) * mouth.hiss * 0.9f;
    inside = out;
  }
  return std::move(made).high(60).fade(0.004f, 0.03f);
}

}  // namespace

Signal say(Random& random, const Throat& throat, std::string_view letters, const Curve& melody) {
  std::vector<Moment> moments;
  float stress = 0.8f;
  for (char letter : letters) {
    if (letter == ':') {
      if (!moments.empty()) moments.back().seconds *= 1.9f;
    } else if (letter == '\'') {
      stress = 1.25f;
    } else if (letter == ',' || letter == '.' || letter == ' ') {
      const float rest = letter == '.' ? 0.34f : letter == ',' ? 0.16f : 0.025f;
      moments.push_back({rest / throat.pace, mouth_for(' '), stress});
    } else {
      const Mouth mouth = mouth_for(letter);
      if (stops_the_air(letter)) moments.push_back({0.045f / throat.pace, mouth_for(' '), stress});
      moments.push_back({mouth.seconds * random.between(0.9f, 1.15f) / throat.pace, mouth, stress});
      if (std::string_view("aeioux").find(letter) != std::string_view::npos) stress = random.between(0.7f, 0.95f);
    }
  }
  return speak(random, throat, moments, melody, true);
}

Signal cry(Random& random, const Throat& throat, std::string_view vowels, float seconds, const Curve& melody,
           const Curve& loudness) {
  std::vector<Moment> moments;
  for (char vowel : vowels) moments.push_back({seconds / static_cast<float>(vowels.size()), mouth_for(vowel), 1.f});
  return speak(random, throat, moments, melody, false).shape(loudness);
}

}  // namespace sound
