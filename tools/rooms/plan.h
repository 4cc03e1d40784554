#pragma once

#include <filesystem>
#include <optional>
#include <set>
#include <stdexcept>
#include <string>
#include <utility>
#include <vector>

#include "manifest.h"

// A room as its plan tells it; docs/rooms.md tells the language.

inline constexpr int cell = 16;  // pixels

using Properties = std::vector<std::pair<std::string, std::string>>;

struct Area {
  int x = 0, y = 0, width = 0, height = 0;
};

struct Space {
  std::string name, floor, wall;
  Area area;                                    // in cells
  std::string cover = {};                       // what fills low ground, which is seen and shot across, not walked
  bool shallow = false;                         // the cover is waded through
  bool wild() const { return wall == "wild"; }  // no walls: the ground goes on, out of reach
  bool natural() const { return wall == "rock" || wall == "slate" || wall == "hedge" || wall == "hell"; }
  bool low() const { return !cover.empty() && !shallow; }
};

struct Thing {
  std::string type, picture = {};                 // the picture only where it isn't the type's own
  double x = 0, y = 0;                            // in pixels
  std::optional<double> width = {}, height = {};  // of zones
  Properties properties = {};
  std::vector<Thing> content = {};  // what a container brings once it is set off

  const std::string* property(const std::string& name) const {
    for (const auto& [own, value] : properties)
      if (own == name) return &value;
    return nullptr;
  }
};

inline const std::string& picture_of(const Thing& thing, const Manifest& manifest) {
  return thing.picture.empty() ? manifest.sprite_of_type.at(thing.type) : thing.picture;
}

struct Patch {
  std::string tiles;
  Area area;
  std::set<std::pair<int, int>> trail = {};  // the cells of a narrow way; without them the whole area
  bool covers(int x, int y) const { return trail.empty() || trail.contains({x, y}); }
};

// Where the paper map shows the level
struct OnPaper {
  int page;
  Area place;  // in pixels of the paper
};

struct Plan {
  std::string name;
  std::string map_class = "level";  // or "newcore"
  int columns = 0, rows = 0;
  Properties properties;
  std::vector<Space> spaces;
  std::vector<Patch> patches;
  std::vector<Thing> things;
  std::vector<std::string> forest;  // trees for the ground out of reach
  std::vector<int> floor;           // by cell: the number of its space, or none
  std::vector<Area> openings;       // holes in walls, for doors and ways
  std::optional<OnPaper> map;
  bool flying = false;              // the player may come with the teleport, which crosses low ground

  bool inside(int x, int y) const { return x >= 0 && y >= 0 && x < columns && y < rows; }
  int space_at(int x, int y) const { return inside(x, y) ? floor[std::size_t(y * columns + x)] : none; }
  bool is_floor(int x, int y) const { return space_at(x, y) != none; }
  bool is_low(int x, int y) const { return is_floor(x, y) && spaces[std::size_t(space_at(x, y))].low(); }
  void lay(const Area& area, int space) {
    for (int y = area.y; y < area.y + area.height; ++y)
      for (int x = area.x; x < area.x + area.width; ++x) {
        if (!inside(x, y)) throw std::runtime_error("a floor reaches out of the map");
        floor[std::size_t(y * columns + x)] = space;
      }
  }
  static constexpr int none = -1;
};

std::vector<Thing> with_contents(const std::vector<Thing>& things);  // also what containers bring
Plan read_plan(const std::filesystem::path& file, const Manifest& manifest);  // throws, naming the line
