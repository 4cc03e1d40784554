#include "sources.h"

#include <algorithm>
#include <cmath>
#include <numbers>

namespace sound {

namespace {

constexpr float pi = std::numbers::pi_v<float>;

template <typename Wave>
Signal oscillate(float seconds, const Curve& pitch, Wave wave) {
  Signal made(seconds);
  float phase = 0, step = 0;
  for (std::size_t i = 0; i < made.data.size(); ++i) {
    if (i % 16 == 0) step = std::clamp(pitch.at(static_cast<float>(i) / rate) / rate, 0.f, 0.49f);
    made.data[i] = wave(phase, step, static_cast<float>(i) / rate);
    phase += step;
    if (phase >= 1) phase -= 1;
  }
  return made;
}

// Rounds the jump of a wave so that it doesn't fold back as false pitches.
float rounded_jump(float phase, float step) {
  if (phase < step) {
    const float t = phase / step;
    return t + t - t * t - 1;
  }
  if (phase > 1 - step) {
    const float t = (phase - 1) / step;
    return t * t + t + t + 1;
  }
  return 0;
}

struct Mode {
  float pitch;
  float gain;
  float ring;
};

std::vector<Mode> modes_of(Random& random, const Material& material, float pitch) {
  std::vector<Mode> modes;
  for (int i = 0; i < material.modes; ++i) {
    const float place =
        (static_cast<float>(i) + (i ? 0.7f * random.swing() : 0.f)) / static_cast<float>(material.modes);
    const float ratio = 1 + (material.spread - 1) * std::pow(std::max(place, 0.f), 1.25f);
    const float hz = material.pitch * pitch * ratio;
    if (hz > rate * 0.45f) continue;
    modes.push_back({hz, random.between(0.4f, 1.f) / std::sqrt(ratio),
                     material.ring * std::pow(ratio, -material.damping) * random.between(0.7f, 1.3f)});
  }
  return modes;
}

}  // namespace

Signal sine(float seconds, const Curve& pitch) {
  return oscillate(seconds, pitch, [](float phase, float, float) { return std::sin(2 * pi * phase); });
}

Signal saw(float seconds, const Curve& pitch) {
  return oscillate(seconds, pitch,
                   [](float phase, float step, float) { return 2 * phase - 1 - rounded_jump(phase, step); });
}

Signal pulse(float seconds, const Curve& pitch, float width) {
  return oscillate(seconds, pitch, [width](float phase, float step, float) {
    const float shifted = phase + 1 - width;
    return (phase < width ? 1.f : -1.f) + rounded_jump(phase, step) - rounded_jump(shifted - std::floor(shifted), step);
  });
}

Signal bent_sine(float seconds, const Curve& pitch, float ratio, const Curve& depth) {
  float other = 0;
  return oscillate(seconds, pitch, [&, ratio](float phase, float step, float time) {
    other += step * ratio;
    if (other >= 1) other -= std::floor(other);
    return std::sin(2 * pi * phase + depth.at(time) * std::sin(2 * pi * other));
  });
}

Signal noise(Random& random, float seconds) {
  Signal made(seconds);
  for (float& value : made.data) value = random.swing();
  return made;
}

Signal rumble(Random& random, float seconds) {
  Signal made(seconds);
  float level = 0;
  for (float& value : made.data) {
    level = level * 0.996f + random.swing() * 0.09f;
    value = level;
  }
  return made;
}

Signal ticks(Random& random, float seconds, float per_second) {
  Signal made(seconds);
  for (float& value : made.data)
    if (random.chance(per_second / rate)) value = random.swing() * random.unit();
  return made;
}

Signal string(Random& random, float seconds, float pitch, float brightness, float ring) {
  const float period = rate / pitch;
  const auto whole = static_cast<std::size_t>(period - 0.5f);
  const float part = period - 0.5f - static_cast<float>(whole);
  std::vector<float> line(whole + 1);
  float soft = 0, mean = 0;
  for (float& value : line) {
    soft += (random.swing() - soft) * brightness;
    value = soft;
    mean += soft;
  }
  mean /= static_cast<float>(line.size());
  for (float& value : line) value = (value - mean) / (0.25f + brightness * 0.6f);
  const float keep = std::pow(0.001f, period / (ring * rate));
  Signal made(seconds);
  std::size_t at = 0;
  float last = 0;
  for (float& value : made.data) {
    const std::size_t next = at + 1 == line.size() ? 0 : at + 1;
    const float read = line[next] * (1 - part) + line[at] * part;
    value = read;
    line[at] = keep * 0.5f * (read + last);
    last = read;
    at = next;
  }
  return made;
}

Signal struck(Random& random, const Material& material, float hardness, float pitch) {
  const std::vector<Mode> modes = modes_of(random, material, pitch);
  Signal made(material.ring * 1.6f + 0.05f);
  for (const Mode& mode : modes) {
    const float edge = material.pitch * pitch * (1 + hardness * hardness * material.spread);
    const float gain = mode.gain / (1 + std::pow(mode.pitch / edge, 2.f));
    const float turn = 2 * pi * mode.pitch / rate;
    const float keep = std::exp(-6.9f / (mode.ring * 1.5f * rate));
    const float feed = 2 * keep * std::cos(turn), back = keep * keep;
    float now = gain * std::sin(turn), before = 0;
    const std::size_t length = std::min(made.data.size(), static_cast<std::size_t>(samples(mode.ring * 2.2f) + 64));
    for (std::size_t i = 0; i < length; ++i) {
      made.data[i] += now;
      const float next = feed * now - back * before;
      before = now;
      now = next;
    }
  }
  Signal tap = noise(random, 0.006f).decay(0.005f, 0.0002f).high(material.pitch * pitch * 2).gain(hardness * 0.8f);
  made.add(tap);
  return std::move(made).fade(0.0003f, 0.02f);
}

Signal through(const Signal& sound, Random& random, const Material& material, float pitch) {
  Signal made;
  made.data.resize(sound.data.size() + static_cast<std::size_t>(samples(material.ring)));
  for (const Mode& mode : modes_of(random, material, pitch)) {
    const float turn = 2 * pi * mode.pitch / rate;
    const float keep = std::exp(-6.9f / (mode.ring * 1.5f * rate));
    const float feed = 2 * keep * std::cos(turn), back = keep * keep;
    const float in = mode.gain * (1 - keep) * 6;
    float now = 0, before = 0;
    for (std::size_t i = 0; i < made.data.size(); ++i) {
      const float next = (i < sound.data.size() ? sound.data[i] * in : 0.f) + feed * now - back * before;
      before = now;
      now = next;
      made.data[i] += next;
    }
  }
  return std::move(made).fade(0, 0.02f);
}

Signal shards(Random& random, const Material& material, int pieces, float seconds, float pitch) {
  Signal made;
  for (int i = 0; i < pieces; ++i) {
    const float when = seconds * std::pow(random.unit(), 2.2f);
    made.add(struck(random, material, random.between(0.4f, 1.f), pitch * random.scaled(0.6f, 2.2f)), when,
             random.between(0.15f, 1.f) * (1 - 0.7f * when / seconds));
  }
  return made;
}

Signal squelch(Random& random, float seconds, float pitch, float wetness) {
  Signal made;
  const int bubbles = 4 + static_cast<int>(wetness * seconds * 60);
  for (int i = 0; i < bubbles; ++i) {
    const float length = random.between(0.02f, 0.07f);
    const float centre = pitch * random.scaled(1.f, 6.f);
    const float turn = random.between(0.5f, 2.2f);
    Signal grain =
        noise(random, length).band(Curve{{0, centre}, {length, centre * turn}}, 5.f).fade(0.004f, length * 0.6f);
    made.add(grain, random.unit() * random.unit() * seconds, random.between(0.5f, 2.f));
  }
  made.add(noise(random, seconds).low(Curve{{0, pitch * 9}, {seconds, pitch * 2}}, 1.2f).decay(seconds * 0.8f, 0.004f),
           0, 0.7f);
  return made;
}

Signal thud(float pitch, float seconds, float drop) {
  return sine(seconds, Curve{{0, pitch * drop}, {seconds * 0.12f, pitch * 1.15f}, {seconds, pitch * 0.85f}})
      .decay(seconds, 0.002f);
}

Signal boom(float pitch, float seconds, float drop) {
  return thud(pitch, seconds, drop) + thud(pitch * 6, seconds * 0.4f, 1.5f).gain(0.4f) +
         thud(pitch * 9, seconds * 0.2f, 1.5f).gain(0.2f);
}

Signal whoosh(Random& random, float seconds, float from, float to, float peak_at) {
  const float top = seconds * peak_at;
  return noise(random, seconds)
      .band(Curve{{0, from}, {top, std::max(from, to)}, {seconds, to}}, 1.6f)
      .shape(Curve{{0, 0}, {top * 0.6f, 0.35f}, {top, 1}, {top + (seconds - top) * 0.4f, 0.35f}, {seconds, 0}});
}

Signal drop(Random& random, float pitch) {
  const float length = random.between(0.05f, 0.12f);
  return sine(length, Curve{{0, pitch}, {length * 0.3f, pitch * 1.1f}, {length, pitch * random.between(1.4f, 2.1f)}})
      .decay(length, 0.002f);
}

}  // namespace sound
