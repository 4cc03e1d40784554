#pragma once

#include "runtime/instance.h"

// One level serves the campaign and the arcade on five difficulties: each thing says where it exists. A type takes
// part with PLACEMENT_FLAGS among its variables and a call of flags_check() in its begin step.
#define PLACEMENT_FLAGS                                 \
  VARIABLE_NOT_SAVED(bool, f_gamemode_arcade, true) \
  VARIABLE_NOT_SAVED(bool, f_gamemode_story, true) \
  VARIABLE_NOT_SAVED(bool, f_difficulty_chicken, true) \
  VARIABLE_NOT_SAVED(bool, f_difficulty_easy, true) \
  VARIABLE_NOT_SAVED(bool, f_difficulty_normal, true) \
  VARIABLE_NOT_SAVED(bool, f_difficulty_hard, true) \
  VARIABLE_NOT_SAVED(bool, f_difficulty_nightmare, true)

// Removes the instance when it has no place in the current mode or difficulty. It leaves what it leaves in play.
void flags_check(Instance& instance);
