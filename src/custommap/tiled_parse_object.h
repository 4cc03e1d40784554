#pragma once

#include "entities/core/tiled_parse_object.h"
