#pragma once

#include <optional>
#include <string>

#include "plan.h"

// How much of the floor a piece of furniture takes, up from its foot; tall ones hide who stands behind them.
struct Body {
  int depth = 10;
  bool tall = false;
  int narrower = 2;  // than the picture, on each side
  int foot = 0;      // the width of what stands on a trunk or a post, right at its place
};

std::optional<Body> body_of(const std::string& type);  // none for what one walks through
std::optional<Thing> wall_under(const Thing& thing, const Manifest& manifest);
