#pragma once

#include <string>

#include "runtime/instances.h"

// A score or a name that floats up and fades.
class ScoreNumberObject : public Instance {
  OBJECT(ScoreNumberObject, "obj_score_number", Instance)
  VARIABLE(std::string, text, "")
  VARIABLE(int, col, 0xffffff)
  VARIABLE(double, alpha, 1)
};
