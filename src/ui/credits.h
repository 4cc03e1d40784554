#pragma once

#include "world/levelflow/credits.h"
