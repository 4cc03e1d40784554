#pragma once

#include "runtime/color.h"

// The colour of the pad's light bar: in a level it tells the player's health, from green to red.
Color light_bar_color();
