#pragma once

#include "core/screen_anchors.h"
