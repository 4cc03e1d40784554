#include "loudness.h"

#include <algorithm>
#include <cmath>

namespace sound {

float loudness(const std::vector<const Signal*>& channels) {
  const auto window = static_cast<std::size_t>(samples(0.2f));
  std::vector<double> power;
  for (const Signal* channel : channels) {
    const Signal heard = Signal(*channel).high(120, 0.6f).low(9000, 0.6f);
    power.resize(std::max(power.size(), heard.data.size()));
    for (std::size_t i = 0; i < heard.data.size(); ++i)
      power[i] += double(heard.data[i]) * heard.data[i] / double(channels.size());
  }
  double sum = 0, loudest = 1e-12;
  for (std::size_t i = 0; i < power.size(); ++i) {
    sum += power[i];
    if (i >= window) sum -= power[i - window];
    loudest = std::max(loudest, sum / double(window));
  }
  return static_cast<float>(10 * std::log10(loudest));
}

}  // namespace sound
