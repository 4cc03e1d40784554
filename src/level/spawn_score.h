#pragma once

#include <string_view>

#include "runtime/instance.h"

// Counts for the arcade, and shows it where it happened, with the name of what was found.
void spawn_score(const Instance& where, double amount, std::string_view name = "");
