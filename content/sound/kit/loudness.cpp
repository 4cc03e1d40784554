#include "loudness.h"

#include <algorithm>
#include <cmath>
#include <numeric>

namespace sound {

namespace {

// How strong it is at each moment, weighted as the ear weighs it. Below the deepest tone it hears little.
std::vector<double> power_of(const std::vector<const Signal*>& channels, float deepest) {
  std::vector<double> power;
  for (const Signal* channel : channels) {
    const Signal heard = Signal(*channel).high(deepest, 0.6f);
    power.resize(std::max(power.size(), heard.data.size()));
    for (std::size_t i = 0; i < heard.data.size(); ++i)
      power[i] += double(heard.data[i]) * heard.data[i] / double(channels.size());
  }
  return power;
}

}  // namespace

float loudness(const std::vector<const Signal*>& channels) {
  const auto window = static_cast<std::size_t>(samples(0.2f));
  const std::vector<double> power = power_of(channels, 120);
  double sum = 0, loudest = 1e-12;
  for (std::size_t i = 0; i < power.size(); ++i) {
    sum += power[i];
    if (i >= window) sum -= power[i - window];
    loudest = std::max(loudest, sum / double(window));
  }
  return static_cast<float>(10 * std::log10(loudest));
}

float loudness_over_time(const std::vector<const Signal*>& channels) {
  const auto window = static_cast<std::size_t>(samples(0.4f));
  const std::vector<double> power = power_of(channels, 60);
  std::vector<double> moments;
  for (std::size_t start = 0; start + window <= power.size(); start += window)
    moments.push_back(std::accumulate(power.begin() + static_cast<long>(start),
                                      power.begin() + static_cast<long>(start + window), 0.) /
                      double(window));
  // Twice: a pause is what lies ten decibels below the rest.
  double mean = 0;
  for (int turn = 0; turn < 2; ++turn) {
    double sum = 0, count = 1e-9;
    for (const double moment : moments)
      if (moment > mean / 10) sum += moment, ++count;
    mean = sum / count;
  }
  return static_cast<float>(10 * std::log10(mean * double(channels.size()) + 1e-12));  // both ears hear it
}

}  // namespace sound
