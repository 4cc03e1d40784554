#pragma once
#include "canvas.h"

#include <filesystem>

namespace kit {

// Both throw std::runtime_error with the file's name.
void write_png(const std::filesystem::path& file, const Canvas& picture);
Canvas read_png(const std::filesystem::path& file);

}  // namespace kit
