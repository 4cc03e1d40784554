#pragma once

#include "runtime/globals.h"

// The numbers and texts that maps read by name (see the constant entity). Writes are ignored.
GLOBAL_READ_ONLY(Value, read_only_constants, Value())

void build_read_only_constants();
void free_read_only_constants();
