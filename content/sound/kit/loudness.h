#pragma once

#include "signal.h"

#include <vector>

namespace sound {

// Decibels of the loudest fifth of a second, weighted towards what the ear hears best.
float loudness(const std::vector<const Signal*>& channels);
// Decibels of a long piece as one remembers them: its pauses don't count, and one blow doesn't make it loud.
float loudness_over_time(const std::vector<const Signal*>& channels);

}  // namespace sound
