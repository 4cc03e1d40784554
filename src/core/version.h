#pragma once

#include <string>

#include "runtime/globals.h"

GLOBAL_SAVED(std::string, build_version, "")  // saves compare it letter by letter
GLOBAL(std::string, build_runtime, "")

void version_initialize();
