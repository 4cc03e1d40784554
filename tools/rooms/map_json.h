#pragma once

#include <string>

#include <nlohmann/json.hpp>

#include "plan.h"

using Json = nlohmann::ordered_json;  // maps read from top to bottom

// The made pictures, as seen from the maps.
inline std::string path_of_picture(const std::string& name) { return "../../build/assets/sprites/" + name + ".png"; }

Json properties_of(const Properties& properties);
