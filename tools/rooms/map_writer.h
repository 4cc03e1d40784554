#pragma once

#include <filesystem>

#include "object_tiles.h"
#include "plan.h"

// Writes a planned room as a map of the Tiled editor.
void write_map(const std::filesystem::path& file, const Plan& plan, const Manifest& manifest,
               const ObjectTiles& objects);
