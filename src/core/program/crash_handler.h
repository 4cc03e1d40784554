#pragma once

#include "runtime/error.h"

// Leaves a report that the player can pass on, and the last state of the level. Returns the program's exit code.
int handle_crash(const Error& error);
