#pragma once

#include "level/spawn_score.h"
