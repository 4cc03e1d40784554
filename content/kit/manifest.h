#pragma once
#include <filesystem>
#include <map>
#include <string>
#include <vector>

namespace kit {

std::filesystem::path manifest_folder();

// One row of assets/manifest/sprites.tsv
struct SpriteRow {
  int frames = 1, width = 32, height = 32, origin_x = 16, origin_y = 16;
  std::string mask, group;
};

// One row of assets/manifest/sounds.tsv
struct SoundRow {
  std::string bus;
  bool loop = false;
  double seconds = 0;
};

using SpriteRows = std::map<std::string, SpriteRow>;
using SoundRows = std::map<std::string, SoundRow>;

// Both throw std::runtime_error naming file and line where a row can't be read.
SpriteRows read_sprite_rows(const std::filesystem::path& file);
SoundRows read_sound_rows(const std::filesystem::path& file);

// The cells of a file of tab-separated rows, without its first row.
std::vector<std::vector<std::string>> read_table(const std::filesystem::path& file, std::size_t columns);

}  // namespace kit
