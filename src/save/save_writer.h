#pragma once

#include "core/saved_games.h"
