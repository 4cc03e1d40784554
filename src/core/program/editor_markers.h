#pragma once

#include "level/editor_markers.h"
