#pragma once

#include <string_view>

#include "runtime/globals.h"

// A GLOBAL_OF_GAME that tells what the player has done in it, and not how a level is made. Who makes a map of a running
// level gives it to others, and this isn't theirs:
//
//   GLOBAL_OF_PROGRESS(int, stats_kills, 0)
#define GLOBAL_OF_PROGRESS(Type, name, ...)                 \
  GLOBAL_OF_GAME(Type, name, __VA_ARGS__)                   \
  namespace global {                                        \
  inline const ProgressDeclaration name##_tells_of_player_{#name}; \
  }

struct ProgressDeclaration {
  explicit ProgressDeclaration(const char* global);
};

bool is_progress(std::string_view global);
