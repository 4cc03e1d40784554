#pragma once

#include "level/game_logo.h"
