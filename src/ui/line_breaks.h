#pragma once

#include "core/line_breaks.h"
