/*
 * Fills in the build texts, which are empty until this runs.
 */
#include "core/version.h"

void version_initialize() {
  global::build_version = "[NATIVE] v1.4.16 (Linux)";
  global::build_runtime = "1.0";
}
