#pragma once

#include <string>

#include "runtime/value.h"

// "@name" is a global that a map made under that name, sign included; anything else a JSON file. Undefined when there is
// neither, or no JSON in the file.
Value json_import(const std::string& name);
