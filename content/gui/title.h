#pragma once
#include "kit/canvas.h"

// The game's name in its own letters, white on nothing, `height` pixels high
kit::Canvas title(double height);
