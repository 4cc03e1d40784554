#pragma once

#include "level/level_hud.h"
