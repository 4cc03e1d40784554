#include "runtime/asset_names.h"

#include "runtime/assets/manifest.h"

template <class Row>
static std::vector<std::string> names_of(const std::vector<Row>& rows) {
  std::vector<std::string> names;
  for (const Row& row : rows) names.push_back(row.name);
  return names;
}

std::vector<std::string> sprites::names() { return names_of(manifest::sprites()); }
std::vector<std::string> sound::names() { return names_of(manifest::sounds()); }
