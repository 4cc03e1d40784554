#pragma once

#include "signal.h"

#include <vector>

namespace sound {

// Decibels of the loudest fifth of a second, weighted towards what the ear hears best.
float loudness(const std::vector<const Signal*>& channels);

}  // namespace sound
