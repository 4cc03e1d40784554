#pragma once

#include "core/late_variables.h"
