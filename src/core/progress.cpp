#include "core/progress.h"

#include <set>

static std::set<std::string_view>& progress() {
  static std::set<std::string_view> names;
  return names;
}

ProgressDeclaration::ProgressDeclaration(const char* global) { progress().insert(global); }

bool is_progress(std::string_view global) { return progress().contains(global); }
