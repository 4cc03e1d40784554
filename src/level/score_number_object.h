#pragma once

#include <string>

#include "core/of_the_moment.h"
#include "runtime/color.h"
#include "runtime/instances.h"

// A score or a name that floats up and fades. The level draws it, below the cursor.
class ScoreNumberObject : public Instance {
  OBJECT(ScoreNumberObject, "obj_score_number", Instance)
  OF_THE_MOMENT
  VARIABLE(std::string, text, "")
  VARIABLE(int, col, color::red)
  VARIABLE(double, alpha, 1)

  void step() override;
  void draw() override {}
};
