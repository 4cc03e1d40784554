#include "runtime/sprite_names.h"

#include "runtime/assets/manifest.h"

std::vector<std::string> sprites::names() {
  std::vector<std::string> names;
  for (const manifest::SpriteRow& row : manifest::sprites()) names.push_back(row.name);
  return names;
}
