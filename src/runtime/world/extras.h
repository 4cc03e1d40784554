#pragma once

#include "runtime/instance.h"
#include "runtime/world/written.h"

// What most instances do without: variables that their type doesn't declare, and values as they were written.
struct Instance::Extras {
  Record own;
  WrittenValues written;
};
