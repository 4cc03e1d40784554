#pragma once

#include <filesystem>
#include <map>
#include <string>

// What the game knows of its pictures and types.
struct Picture {
  int frames, width, height, origin_x, origin_y;
};

struct Manifest {
  std::map<std::string, Picture> pictures;
  std::map<std::string, std::string> sprite_of_type;  // "" for those without one

  explicit Manifest(const std::filesystem::path& assets);
  const Picture& picture(const std::string& name) const;
};
