#pragma once

#include <filesystem>
#include <map>
#include <string>
#include <utility>

#include "manifest.h"

// The pictures of all placeable things, a tile each, for the editor. A tile keeps its number for ever: maps name it.
class ObjectTiles {
 public:
  ObjectTiles(const std::filesystem::path& file, const Manifest& manifest);  // with the numbers that the file has given

  int tile(const std::string& type, const std::string& picture) const;
  void write(const std::filesystem::path& file) const;

 private:
  const Manifest& manifest_;
  std::map<std::pair<std::string, std::string>, int> numbers_;  // by picture and type
};
