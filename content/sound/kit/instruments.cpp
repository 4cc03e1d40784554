#include "instruments.h"

#include "sources.h"
#include "voice.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <numbers>
#include <span>

namespace sound {

namespace {

constexpr float pi = std::numbers::pi_v<float>;

// Held notes swell, stay and let go.
Signal held(Signal sound, float seconds, float rise, float fall) {
  rise = std::min(rise, seconds * 0.6f);
  return std::move(sound).shape(
      Curve{{0, 0}, {rise, 1}, {seconds, 0.85f}, {seconds + fall * 0.4f, 0.25f}, {seconds + fall, 0}});
}

// Several players on one note, never quite together.
Signal section(Random& random, float pitch, float seconds, int players, float apart, float vibrato) {
  Signal made(seconds);
  for (int player = 0; player < players; ++player) {
    float phase = random.unit(), shake = random.unit(), step = 0;
    const float own = pitch * (1 + apart * random.swing());
    const float beats = random.between(4.6f, 6.2f);
    for (std::size_t i = 0; i < made.data.size(); ++i) {
      if (i % 32 == 0) {
        shake += 32 * beats / rate;
        const float settled = std::min(1.f, static_cast<float>(i) / (0.5f * rate));
        step = own * (1 + vibrato * settled * std::sin(2 * pi * shake)) / rate;
      }
      float value = 2 * phase - 1;
      if (phase < step) {
        const float t = phase / step;
        value -= t + t - t * t - 1;
      } else if (phase > 1 - step) {
        const float t = (phase - 1) / step;
        value -= t * t + t + t + 1;
      }
      made.data[i] += value;
      phase += step;
      if (phase >= 1) phase -= 1;
    }
  }
  return std::move(made).gain(1 / std::sqrt(static_cast<float>(players)) * 0.5f);
}

// Throats sing some tones much louder than others; a trained one doesn't.
Signal trained(Signal sound) {
  float power = 0;
  for (float value : sound.data) power += value * value;
  return std::move(sound).gain(0.13f / std::sqrt(power / static_cast<float>(sound.data.size()) + 1e-9f));
}

struct Partial {
  float ratio;
  float gain;
  float ring;  // seconds until a thousandth is left
};

Signal ringing(std::span<const Partial> partials, float pitch, float seconds) {
  Signal made(seconds);
  for (const Partial& partial : partials) {
    const float hz = pitch * partial.ratio;
    if (hz > rate * 0.45f) continue;
    const float turn = 2 * pi * hz / rate;
    const float keep = std::exp(-6.9f / (partial.ring * rate));
    const float feed = 2 * keep * std::cos(turn), back = keep * keep;
    float now = partial.gain * std::sin(turn), before = 0;
    const std::size_t length = std::min(made.data.size(), static_cast<std::size_t>(partial.ring * 1.3f * rate));
    for (std::size_t i = 0; i < length; ++i) {
      made.data[i] += now;
      const float next = feed * now - back * before;
      before = now;
      now = next;
    }
  }
  return made;
}

Signal pipes(Random& random, float pitch, float seconds, std::span<const Partial> stops) {
  Signal made(seconds + 0.25f);
  for (const Partial& stop : stops) {
    if (pitch * stop.ratio > 13000) continue;
    made.add(sine(seconds + 0.25f, pitch * stop.ratio * (1 + 0.0012f * random.swing())), 0, stop.gain);
  }
  made.add(noise(random, 0.09f).band(std::min(pitch * 4, 8000.f), 2).decay(0.08f, 0.01f), 0, 0.35f);
  made.add(noise(random, seconds).band(std::min(pitch * 2, 8000.f), 1.5f), 0, 0.02f);
  return held(std::move(made), seconds, 0.04f, 0.2f);
}

}  // namespace

Signal strings(Random& random, float pitch, float seconds, float strength) {
  Signal made = section(random, pitch, seconds + 0.5f, 5, 0.0035f, 0.004f)
                    .low(700 + 3800 * strength * strength + pitch, 0.6f)
                    .high(pitch * 0.7f, 0.6f);
  return held(std::move(made), seconds, 0.4f - 0.3f * strength, 0.5f).gain(0.91f * strength);
}

Signal trembling_strings(Random& random, float pitch, float seconds, float strength) {
  Signal made = section(random, pitch, seconds + 0.35f, 5, 0.005f, 0.002f).low(1100 + 3500 * strength, 0.6f);
  made.add(noise(random, seconds + 0.35f).band(3500, 0.7f), 0, 0.03f * strength);
  return held(std::move(made).tremble(13.3f, 0.75f), seconds, 0.25f, 0.35f).gain(0.8f * strength);
}

Signal choir(Random& random, float pitch, float seconds, float strength) {
  Signal made;
  const char* vowels = strength > 0.6f ? "aa" : "uo";
  for (int singer = 0; singer < 3; ++singer) {
    const Throat throat{.pitch = pitch * (1 + 0.004f * random.swing()),
                        .size = pitch < 200 ? 1.18f : 1.f,
                        .breath = 0.3f,
                        .rough = 0.02f,
                        .press = 0.25f + 0.3f * strength,
                        .shake = 0.007f};
    made.add(cry(random, throat, vowels, seconds + 0.5f, 1, 1), random.between(0, 0.05f));
  }
  return held(trained(std::move(made)), seconds, 0.45f, 0.5f).gain(1.3f * strength);
}

Signal lone_voice(Random& random, float pitch, float seconds, float strength) {
  const Throat throat{.pitch = pitch, .breath = 0.35f, .rough = 0.02f, .press = 0.3f, .shake = 0.012f};
  return held(trained(cry(random, throat, "uaao", seconds + 0.3f, Curve{{0, 0.97f}, {0.15f, 1}}, 1)), seconds, 0.2f,
              0.3f)
      .gain(1.4f * strength);
}

Signal organ(Random& random, float pitch, float seconds, float strength) {
  constexpr std::array stops{Partial{0.5f, 0.5f, 0}, Partial{1, 1, 0},     Partial{1.003f, 0.5f, 0},
                             Partial{2, 0.7f, 0},    Partial{3, 0.35f, 0}, Partial{4, 0.42f, 0},
                             Partial{5, 0.12f, 0},   Partial{6, 0.3f, 0},  Partial{8, 0.3f, 0},
                             Partial{10, 0.12f, 0},  Partial{12, 0.2f, 0}, Partial{16, 0.15f, 0}};
  return pipes(random, pitch, seconds, stops).gain(0.17f * strength);
}

Signal small_organ(Random& random, float pitch, float seconds, float strength) {
  constexpr std::array stops{Partial{1, 1, 0}, Partial{2, 0.22f, 0}, Partial{3, 0.12f, 0}, Partial{4, 0.05f, 0}};
  return pipes(random, pitch, seconds, stops).tremble(4.8f, 0.12f).gain(0.31f * strength);
}

Signal horns(Random& random, float pitch, float seconds, float strength) {
  const float bright = pitch * (2 + 9 * strength);
  Signal made = section(random, pitch, seconds + 0.25f, 3, 0.0025f, 0.002f)
                    .low(Curve{{0, pitch},
                               {0.09f, bright},
                               {0.4f, bright * 0.7f},
                               {seconds, bright * 0.6f},
                               {seconds + 0.25f, pitch}},
                         0.9f);
  return held(std::move(made), seconds, 0.05f, 0.25f).drive(1 + strength).gain(0.46f * strength);
}

Signal flute(Random& random, float pitch, float seconds, float strength) {
  Signal made = sine(seconds + 0.2f, pitch) + sine(seconds + 0.2f, pitch * 2.001f).gain(0.18f) +
                noise(random, seconds + 0.2f).band(pitch * 1.5f, 3).gain(0.25f);
  return held(std::move(made).tremble(5, 0.15f), seconds, 0.09f, 0.2f).gain(0.36f * strength);
}

Signal wet_glass(Random& random, float pitch, float seconds, float strength) {
  Signal made = sine(seconds + 1, pitch * (1 + 0.0015f * random.swing())) +
                sine(seconds + 1, pitch * 1.0032f).gain(0.7f) + sine(seconds + 1, pitch * 2.003f).gain(0.12f) +
                sine(seconds + 1, pitch * 2.98f).gain(0.06f);
  return held(std::move(made), seconds, 0.6f, 1).gain(0.16f * strength);
}

Signal drone(Random& random, float pitch, float seconds, float strength) {
  const float t = seconds + 0.8f;
  Signal made = section(random, pitch, t, 4, 0.004f, 0.001f)
                    .low(Curve{{0, pitch * 2}, {seconds * 0.5f, pitch * (3 + 6 * strength)}, {t, pitch * 2}}, 1.6f);
  made.add(sine(t, pitch), 0, 0.5f);
  made.add(rumble(random, t).band(pitch * 2, 1), 0, 0.4f);
  return held(std::move(made), seconds, 1.2f, 0.8f).gain(0.6f * strength);
}

Signal broken_machine(Random& random, float pitch, float seconds, float strength) {
  Signal made = pulse(seconds + 0.3f, pitch, 0.13f).ring(pitch * 1.414f) +
                bent_sine(seconds + 0.3f, pitch * 0.5f, 3.17f, Curve{{0, 1}, {seconds, 5}}).gain(0.6f);
  made.add(noise(random, seconds).band(pitch * 6, 3).tremble(11, 0.9f), 0, 0.3f);
  return held(std::move(made).low(2600, 0.8f), seconds, 0.15f, 0.3f).gain(0.28f * strength);
}

Signal piano(Random& random, float pitch, float seconds, float strength) {
  std::vector<Partial> partials;
  const float body = 7.5f * std::pow(pitch / 220, -0.55f);
  const float stiff = 0.00035f * std::pow(pitch / 220, 0.9f);
  const float soft = 1.9f - 0.9f * strength;
  for (int n = 1; n <= 26; ++n) {
    const float order = static_cast<float>(n);
    const float ratio = order * std::sqrt(1 + stiff * order * order);
    const float gain = std::pow(order, -soft) * (0.15f + std::abs(std::sin(pi * order / 7.7f)));
    const float ring = body / (1 + 0.16f * order + 0.012f * order * order);
    // Two strings to a note: they start together, drift apart and leave a longer, quieter tail.
    partials.push_back({ratio, gain * 0.7f, ring * 0.45f});
    partials.push_back({ratio * (1 + 0.0007f * random.swing()), gain * 0.3f, ring * 1.2f});
  }
  const float t = std::min(seconds + 0.25f, body * 1.3f);
  Signal made = ringing(partials, pitch, t).fade(0.0012f, 0.22f);
  made.add(noise(random, 0.05f).low(900).decay(0.045f, 0.002f), 0, 0.25f * strength);
  made.add(thud(95, 0.06f, 1.3f), 0, 0.12f * strength);
  return std::move(made).gain(0.5f * strength);
}

Signal old_piano(Random& random, float pitch, float seconds, float strength) {
  // Years without a tuner.
  const float off = 1 + 0.0055f * random.swing();
  return piano(random, pitch * off, seconds, strength * 0.8f) +
         piano(random, pitch * (2 - off) * 1.002f, seconds, strength * 0.55f);
}

Signal music_box(Random& random, float pitch, float, float strength) {
  constexpr std::array tine{Partial{1, 1, 2.2f}, Partial{1.003f, 0.4f, 1.6f}, Partial{2.01f, 0.12f, 1},
                            Partial{5.4f, 0.22f, 0.35f}, Partial{8.1f, 0.1f, 0.15f}};
  Signal made = ringing(tine, pitch * (1 + 0.0015f * random.swing()), 2.4f);
  made.add(struck(random, {2600, 6, 4, 0.02f, 0.5f}, 0.6f), 0, 0.06f);
  return std::move(made).fade(0.0004f, 0.3f).gain(0.49f * strength);
}

Signal bell(Random& random, float pitch, float, float strength) {
  const float long_ring = 6.5f * std::pow(pitch / 300, -0.35f);
  const std::array metal{Partial{0.5f, 0.6f, long_ring},           Partial{1, 0.9f, long_ring * 0.7f},
                         Partial{1.19f, 0.7f, long_ring * 0.5f},   Partial{1.51f, 0.35f, long_ring * 0.35f},
                         Partial{2, 0.8f, long_ring * 0.3f},       Partial{2.007f, 0.4f, long_ring * 0.3f},
                         Partial{2.52f, 0.3f, long_ring * 0.16f},  Partial{3.03f, 0.28f, long_ring * 0.12f},
                         Partial{4.17f, 0.25f, long_ring * 0.08f}, Partial{5.45f, 0.2f, long_ring * 0.05f}};
  Signal made = ringing(metal, pitch, long_ring);
  made.add(struck(random, iron, 0.5f, 3), 0, 0.06f);
  return std::move(made).fade(0.0008f, 0.4f).gain(0.21f * strength);
}

Signal ice(Random& random, float pitch, float, float strength) {
  Signal made = bent_sine(2.6f, pitch, 3.53f, Curve{{0, 2.2f * strength}, {0.5f, 0.4f}, {2.6f, 0}}).decay(2.4f, 0.002f);
  made.add(sine(2.6f, pitch * 1.004f).decay(2.2f, 0.01f), 0, 0.5f);
  made.add(noise(random, 0.02f).high(5000).decay(0.015f), 0, 0.1f);
  return std::move(made).fade(0, 0.3f).gain(0.48f * strength);
}

Signal harpsichord(Random& random, float pitch, float seconds, float strength) {
  Signal made = string(random, std::min(seconds + 0.12f, 3.f), pitch, 0.95f, 3) +
                string(random, std::min(seconds + 0.12f, 3.f), pitch * 2.002f, 0.95f, 2).gain(0.5f);
  made.add(struck(random, bone, 0.9f, 2.2f), 0, 0.06f);
  return std::move(made).high(pitch * 0.8f).fade(0.0003f, 0.1f).gain(0.8f * strength);
}

Signal low_pluck(Random& random, float pitch, float seconds, float strength) {
  return (string(random, seconds + 0.4f, pitch, 0.12f + 0.2f * strength, 2.6f) +
          thud(pitch * 0.9f, 0.15f, 1.6f).gain(0.25f))
      .fade(0.002f, 0.35f)
      .gain(0.52f * strength);
}

Signal soft_pluck(Random& random, float pitch, float seconds, float strength) {
  return string(random, std::min(seconds + 0.6f, 3.f), pitch, 0.35f + 0.3f * strength, 3)
      .fade(0.001f, 0.4f)
      .gain(0.63f * strength);
}

Signal bass(Random& random, float pitch, float seconds, float strength) {
  Signal made = saw(seconds + 0.08f, pitch) + pulse(seconds + 0.08f, pitch * 1.003f, 0.4f).gain(0.5f) +
                sine(seconds + 0.08f, pitch).gain(0.9f);
  made.add(noise(random, 0.01f), 0, 0.1f);
  return held(std::move(made).low(Curve{{0, pitch * (4 + 10 * strength)}, {0.18f, pitch * 3}, {seconds, pitch * 2}},
                                  1.4f),
              seconds, 0.004f, 0.08f)
      .gain(0.5f * strength);
}

Signal growling_bass(Random& random, float pitch, float seconds, float strength) {
  Signal made =
      section(random, pitch, seconds + 0.08f, 3, 0.006f, 0).drive(3) + sine(seconds + 0.08f, pitch).gain(0.8f);
  return held(std::move(made).low(Curve{{0, 300}, {0.06f, 900 + 2200 * strength}, {seconds, 500}}, 2.2f), seconds,
              0.004f, 0.08f)
      .drive(1.8f)
      .gain(0.45f * strength);
}

Signal power_chord(Random& random, float pitch, float seconds, float strength) {
  Signal made = section(random, pitch, seconds + 0.1f, 2, 0.003f, 0) +
                section(random, pitch * 1.4983f, seconds + 0.1f, 2, 0.003f, 0) +
                section(random, pitch * 2, seconds + 0.1f, 1, 0.003f, 0).gain(0.6f);
  return held(std::move(made).high(90).drive(7).low(3600, 0.8f).band(900, 0.25f), seconds, 0.003f, 0.09f)
      .gain(0.31f * strength);
}

Signal square_lead(Random& random, float pitch, float seconds, float strength) {
  Signal made = pulse(seconds + 0.1f, pitch * (1 + 0.001f * random.swing()), 0.3f) +
                pulse(seconds + 0.1f, pitch * 1.006f, 0.5f).gain(0.6f);
  return held(std::move(made).low(Curve{{0, pitch * 3}, {0.05f, pitch * (3 + 6 * strength)}, {seconds, pitch * 2.5f}},
                                  1.2f),
              seconds, 0.012f, 0.1f)
      .gain(0.2f * strength);
}

Signal kick(Random& random, float, float, float strength) {
  return thud(47, 0.32f, 4.2f).drive(1.5f + strength).gain(0.9f * strength) +
         noise(random, 0.006f).low(4000).decay(0.005f, 0.0003f).gain(0.4f * strength);
}

Signal snare(Random& random, float, float, float strength) {
  return noise(random, 0.26f).band(2100, 0.4f).decay(0.12f + 0.12f * strength).gain(1.4f * strength) +
         thud(175, 0.11f, 1.7f).gain(0.8f * strength);
}

Signal hat(Random& random, float, float, float strength) {
  return noise(random, 0.07f).high(7200).decay(0.05f, 0.0004f).gain(0.84f * strength);
}

Signal open_hat(Random& random, float, float, float strength) {
  return noise(random, 0.4f).high(6200).decay(0.32f, 0.001f).gain(0.61f * strength);
}

Signal tom(Random& random, float pitch, float, float strength) {
  return thud(std::clamp(pitch, 60.f, 220.f), 0.35f, 1.8f).drive(1.3f).gain(0.8f * strength) +
         noise(random, 0.05f).low(1500).decay(0.04f).gain(0.25f * strength);
}

Signal big_drum(Random& random, float, float, float strength) {
  return (thud(58, 0.8f, 1.7f) + thud(92, 0.3f, 1.4f).gain(0.5f) +
          noise(random, 0.3f).low(700).decay(0.2f, 0.002f).gain(0.5f))
      .drive(1.4f)
      .gain(strength);
}

Signal heartbeat(Random&, float, float, float strength) {
  return (thud(50, 0.2f, 1.8f) + thud(43, 0.25f, 1.7f).later(0.23f).gain(0.7f)).gain(1.4f * strength);
}

Signal anvil(Random& random, float, float, float strength) {
  return struck(random, iron, 0.6f + 0.4f * strength, random.between(0.95f, 1.05f)).gain(0.23f * strength);
}

Signal rim(Random& random, float, float, float strength) {
  return struck(random, wood, 0.9f, 2.6f).gain(0.45f * strength);
}

Signal shaker(Random& random, float, float, float strength) {
  return noise(random, 0.1f).band(5200, 0.8f).shape(Curve{{0, 0}, {0.03f, 1}, {0.1f, 0}}).gain(0.75f * strength);
}

Signal steam(Random& random, float, float, float strength) {
  return noise(random, 0.4f)
      .band(Curve{{0, 3800}, {0.4f, 1800}}, 0.7f)
      .shape(Curve{{0, 0}, {0.03f, 1}, {0.15f, 0.4f}, {0.4f, 0}})
      .gain(0.59f * strength);
}

Signal bones(Random& random, float, float, float strength) {
  return struck(random, bone, 0.9f, random.between(0.9f, 1.3f)).gain(0.66f * strength);
}

}  // namespace sound
