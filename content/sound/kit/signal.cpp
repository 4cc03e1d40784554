#include "signal.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <numbers>

namespace sound {

namespace {

constexpr float pi = std::numbers::pi_v<float>;

// How many samples share one reading of a curve.
constexpr std::size_t control = 16;

enum class Pass { low, high, band };

void filter(std::vector<float>& data, Pass pass, const Curve& edge, float resonance) {
  const float k = 1.f / std::max(resonance, 0.1f);
  float first = 0, second = 0, g = 0, a1 = 0, a2 = 0, a3 = 0;
  for (std::size_t i = 0; i < data.size(); ++i) {
    if (i % control == 0) {
      const float pitch = std::clamp(edge.at(static_cast<float>(i) / rate), 10.f, rate * 0.47f);
      g = std::tan(pi * pitch / rate);
      a1 = 1.f / (1.f + g * (g + k));
      a2 = g * a1;
      a3 = g * a2;
    }
    const float in = data[i];
    const float v3 = in - second;
    const float v1 = a1 * first + a2 * v3;
    const float v2 = second + a2 * first + a3 * v3;
    first = 2 * v1 - first;
    second = 2 * v2 - second;
    switch (pass) {
      case Pass::low:
        data[i] = v2;
        break;
      case Pass::high:
        data[i] = in - k * v1 - v2;
        break;
      case Pass::band:
        data[i] = k * v1;
        break;
    }
  }
}

}  // namespace

float Signal::peak() const {
  float top = 0;
  for (float value : data) top = std::max(top, std::abs(value));
  return top;
}

Signal Signal::gain(float factor) && {
  for (float& value : data) value *= factor;
  return std::move(*this);
}

Signal Signal::shape(const Curve& loudness) && {
  for (std::size_t start = 0; start < data.size(); start += control) {
    const float from = loudness.at(static_cast<float>(start) / rate);
    const float to = loudness.at(static_cast<float>(start + control) / rate);
    const std::size_t end = std::min(start + control, data.size());
    for (std::size_t i = start; i < end; ++i) data[i] *= from + (to - from) * static_cast<float>(i - start) / control;
  }
  return std::move(*this);
}

Signal Signal::decay(float seconds, float rise) && {
  const float fall = std::exp(-6.9f / (std::max(seconds, 0.001f) * rate));
  const auto rising = static_cast<std::size_t>(std::max(1, samples(rise)));
  float level = 1;
  for (std::size_t i = 0; i < data.size(); ++i) {
    data[i] *= i < rising ? static_cast<float>(i) / static_cast<float>(rising) : level;
    if (i >= rising) level *= fall;
  }
  return std::move(*this);
}

Signal Signal::fade(float in, float out) && {
  const auto rising = std::min(data.size(), static_cast<std::size_t>(samples(in)));
  const auto falling = std::min(data.size(), static_cast<std::size_t>(samples(out)));
  for (std::size_t i = 0; i < rising; ++i)
    data[i] *= 0.5f - 0.5f * std::cos(pi * static_cast<float>(i) / static_cast<float>(rising));
  for (std::size_t i = 0; i < falling; ++i)
    data[data.size() - 1 - i] *= 0.5f - 0.5f * std::cos(pi * static_cast<float>(i) / static_cast<float>(falling));
  return std::move(*this);
}

Signal Signal::low(const Curve& edge, float resonance) && {
  filter(data, Pass::low, edge, resonance);
  return std::move(*this);
}

Signal Signal::high(const Curve& edge, float resonance) && {
  filter(data, Pass::high, edge, resonance);
  return std::move(*this);
}

Signal Signal::band(const Curve& centre, float resonance) && {
  filter(data, Pass::band, centre, resonance);
  return std::move(*this);
}

Signal Signal::drive(float amount) && {
  const float make_up = 1.f / std::tanh(std::max(amount, 0.01f));
  for (float& value : data) value = std::tanh(value * amount) * make_up;
  return std::move(*this);
}

Signal Signal::crush(int hold, int levels) && {
  float held = 0;
  for (std::size_t i = 0; i < data.size(); ++i) {
    if (i % static_cast<std::size_t>(hold) == 0)
      held = std::round(data[i] * static_cast<float>(levels)) / static_cast<float>(levels);
    data[i] = held;
  }
  return std::move(*this);
}

Signal Signal::ring(const Curve& pitch) && {
  float phase = 0;
  for (std::size_t i = 0; i < data.size(); ++i) {
    phase += pitch.at(static_cast<float>(i) / rate) / rate;
    phase -= std::floor(phase);
    data[i] *= std::sin(2 * pi * phase);
  }
  return std::move(*this);
}

Signal Signal::tremble(float beats, float depth) && {
  for (std::size_t i = 0; i < data.size(); ++i)
    data[i] *= 1.f - depth * (0.5f - 0.5f * std::cos(2 * pi * beats * static_cast<float>(i) / rate));
  return std::move(*this);
}

Signal Signal::reversed() && {
  std::reverse(data.begin(), data.end());
  return std::move(*this);
}

Signal Signal::speed(const Curve& factor) && {
  std::vector<float> played;
  played.reserve(data.size());
  double position = 0;
  while (position + 2 < static_cast<double>(data.size())) {
    const auto i = static_cast<std::size_t>(position);
    const auto part = static_cast<float>(position - static_cast<double>(i));
    const float before = i > 0 ? data[i - 1] : 0.f;
    const float a = data[i], b = data[i + 1], after = data[i + 2];
    const float c1 = 0.5f * (b - before);
    const float c2 = before - 2.5f * a + 2 * b - 0.5f * after;
    const float c3 = 0.5f * (after - before) + 1.5f * (a - b);
    played.push_back(((c3 * part + c2) * part + c1) * part + a);
    position += std::max(0.01f, factor.at(static_cast<float>(played.size()) / rate));
  }
  data = std::move(played);
  return std::move(*this);
}

Signal Signal::echo(float delay, float feedback, int times) && {
  const Signal once = *this;
  float level = 1;
  for (int i = 1; i <= times; ++i) add(once, delay * static_cast<float>(i), level *= feedback);
  return std::move(*this);
}

Signal Signal::room(float seconds, float wet) && {
  const Stereo hall = reverb(Stereo(*this), seconds, 0.45f, seconds);
  data.resize(hall.left.data.size());
  for (std::size_t i = 0; i < data.size(); ++i)
    data[i] = data[i] * (1 - 0.3f * wet) + wet * 0.7f * (hall.left.data[i] + hall.right.data[i]);
  return std::move(*this);
}

Signal Signal::later(float seconds) && {
  data.insert(data.begin(), static_cast<std::size_t>(samples(seconds)), 0.f);
  return std::move(*this);
}

Signal Signal::cut(float seconds) && {
  data.resize(static_cast<std::size_t>(samples(seconds)));
  return std::move(*this);
}

Signal Signal::looped(float overlap) && {
  const auto shared = std::min(data.size() / 2, static_cast<std::size_t>(samples(overlap)));
  const std::size_t length = data.size() - shared;
  for (std::size_t i = 0; i < shared; ++i) {
    const float part = static_cast<float>(i) / static_cast<float>(shared);
    data[i] = data[i] * std::sin(part * pi / 2) + data[length + i] * std::cos(part * pi / 2);
  }
  data.resize(length);
  return std::move(*this);
}

Signal& Signal::add(const Signal& other, float at, float gain) {
  const auto start = static_cast<std::size_t>(samples(std::max(at, 0.f)));
  if (data.size() < start + other.data.size()) data.resize(start + other.data.size());
  for (std::size_t i = 0; i < other.data.size(); ++i) data[start + i] += other.data[i] * gain;
  return *this;
}

Signal& Signal::add_round(const Signal& other, float at, float gain) {
  const auto length = static_cast<long>(data.size());
  long position = samples(at) % length;
  if (position < 0) position += length;
  for (float value : other.data) {
    data[static_cast<std::size_t>(position)] += value * gain;
    if (++position == length) position = 0;
  }
  return *this;
}

Signal operator+(Signal a, const Signal& b) {
  a.add(b);
  return a;
}

void Stereo::add(const Signal& sound, float at, float gain, float place) {
  const float angle = (place + 1) * pi / 4;
  left.add(sound, at, gain * std::cos(angle) * 1.414f);
  right.add(sound, at, gain * std::sin(angle) * 1.414f);
}

void Stereo::add(const Stereo& sound, float at, float gain) {
  left.add(sound.left, at, gain);
  right.add(sound.right, at, gain);
}

void Stereo::add_round(const Signal& sound, float at, float gain, float place) {
  const float angle = (place + 1) * pi / 4;
  left.add_round(sound, at, gain * std::cos(angle) * 1.414f);
  right.add_round(sound, at, gain * std::sin(angle) * 1.414f);
}

Stereo reverb(const Stereo& dry, float seconds, float darkness, float tail) {
  // Lengths without a common factor, so that no pitch rings out.
  constexpr std::array<int, 8> lengths{887, 1031, 1187, 1361, 1523, 1721, 1913, 2111};
  constexpr std::array<int, 4> smears{113, 167, 251, 359};
  std::array<std::vector<float>, 8> lines;
  std::array<float, 8> keep{}, dull{};
  for (std::size_t i = 0; i < lines.size(); ++i) {
    lines[i].resize(static_cast<std::size_t>(lengths[i]));
    keep[i] = std::pow(0.001f, static_cast<float>(lengths[i]) / (std::max(seconds, 0.05f) * rate));
  }
  std::array<std::array<std::vector<float>, 4>, 2> diffusers;
  for (auto& side : diffusers)
    for (std::size_t i = 0; i < side.size(); ++i) side[i].resize(static_cast<std::size_t>(smears[i]));
  std::array<std::size_t, 8> at{};
  std::array<std::size_t, 4> smear_at{};

  const std::size_t length = std::max(dry.left.data.size(), dry.right.data.size());
  Stereo wet;
  wet.left.data.resize(length + static_cast<std::size_t>(samples(tail)));
  wet.right.data.resize(wet.left.data.size());
  for (std::size_t n = 0; n < wet.left.data.size(); ++n) {
    std::array<float, 2> in{n < dry.left.data.size() ? dry.left.data[n] : 0.f,
                            n < dry.right.data.size() ? dry.right.data[n] : 0.f};
    for (std::size_t side = 0; side < 2; ++side) {
      for (std::size_t i = 0; i < smears.size(); ++i) {
        float& stored = diffusers[side][i][smear_at[i]];
        const float delayed = stored;
        const float fed = in[side] + delayed * 0.6f;
        in[side] = delayed - fed * 0.6f;
        stored = fed;
      }
    }
    for (std::size_t i = 0; i < smears.size(); ++i)
      if (++smear_at[i] == static_cast<std::size_t>(smears[i])) smear_at[i] = 0;

    std::array<float, 8> out{};
    float sum = 0;
    for (std::size_t i = 0; i < lines.size(); ++i) {
      const float read = lines[i][at[i]];
      dull[i] += (read - dull[i]) * (1 - darkness);
      out[i] = dull[i] * keep[i];
      sum += out[i];
    }
    sum *= 0.25f;
    for (std::size_t i = 0; i < lines.size(); ++i) {
      lines[i][at[i]] = out[i] - sum + in[i % 2] * 0.35f;
      if (++at[i] == lines[i].size()) at[i] = 0;
    }
    wet.left.data[n] = out[0] - out[2] + out[4] - out[6];
    wet.right.data[n] = out[1] - out[3] + out[5] - out[7];
  }
  return wet;
}

}  // namespace sound
