#pragma once

#include "runtime/object_type.h"

// How things are thrown out of where they were: some slow down by themselves, others keep the speed that they are given.
bool object_have_speed_reduction(const ObjectType& kind);
bool object_have_adjustable_spd(const ObjectType& kind);
