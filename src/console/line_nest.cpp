#include "console/line_nest.h"

#include <string>

#include "runtime/dialog.h"

namespace {

constexpr int largest_depth = 100;
int depth = 0;
bool broken = false;

}  // namespace

LineNest::LineNest(std::string_view line) {
  if (++depth <= largest_depth || broken) return;
  broken = true;
  debug::log("Console lines are nested too deep. All of them end at \"" + std::string(line) + "\".");
}

LineNest::~LineNest() {
  if (--depth == 0) broken = false;
}

bool LineNest::holds() { return !broken; }
