#pragma once

#include "core/kinds.h"

// Small things on furniture are drawn just in front of it, for every kind that is named here as a collision partner.
inline void stand_on(Instance& thing, const Instance& furniture) { thing.depth = furniture.depth - 1; }
