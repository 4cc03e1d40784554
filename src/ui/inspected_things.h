#pragma once

#include <optional>

class Instance;

// The id of the name that a thing has by its type and state; none for what the inspector passes over.
std::optional<int> inspector_id(const Instance& thing);
