// Shows whole levels in full light, to judge their ground and what stands on it.
//
//     level_from_above ASSETS OUT_FOLDER LEVEL.tmj...
//
// Zones are framed: secrets in violet, triggers in green, ways out in white. Map entities are dots.
#include "kit/manifest.h"
#include "kit/png_file.h"

#include <algorithm>
#include <fstream>
#include <iostream>
#include <span>

#include <nlohmann/json.hpp>

namespace {

using namespace kit;
using Json = nlohmann::json;
namespace fs = std::filesystem;

constexpr int cell = 16;

struct Tileset {
  int first;
  Json data;
};

class Painter {
 public:
  Painter(fs::path sprites, const fs::path& map)
      : sprites_(std::move(sprites)), rows_(read_sprite_rows(kit::manifest_folder() / "sprites.tsv")),
        map_(read(map)), picture_(map_["width"].get<int>() * cell, map_["height"].get<int>() * cell, rgb(0x08070d)) {
    for (const Json& tileset : map_["tilesets"])
      tilesets_.push_back({tileset["firstgid"], tileset.contains("source")
                                                    ? read(map.parent_path() / tileset["source"].get<std::string>())
                                                    : tileset});
  }

  Canvas paint() {
    std::vector<Json> standing, zones;
    for (const Json& layer : map_["layers"]) {
      if (layer["type"] == "tilelayer") paint_tiles(layer["data"]);
      if (layer["type"] == "objectgroup")
        for (const Json& object : layer["objects"]) (object.contains("gid") ? standing : zones).push_back(object);
    }
    std::stable_sort(standing.begin(), standing.end(),
                     [](const Json& a, const Json& b) { return a["y"].get<double>() < b["y"].get<double>(); });
    for (const Json& object : standing) {
      const std::string sprite = sprite_of(object["gid"]);
      const SpriteRow& row = rows_.at(sprite);
      const Canvas look = picture(sprite).part(0, 0, row.width, row.height);
      picture_.draw(look, int(object["x"].get<double>()), int(object["y"].get<double>()) - row.height);
    }
    for (const Json& zone : zones) frame(zone);
    return std::move(picture_);
  }

 private:
  static Json read(const fs::path& file) {
    std::ifstream in(file);
    if (!in) throw std::runtime_error("can't read " + file.string());
    return Json::parse(in);
  }
  const Canvas& picture(const std::string& name) {
    const auto [found, added] = pictures_.try_emplace(name);
    if (added) found->second = read_png(sprites_ / (name + ".png"));
    return found->second;
  }
  const Tileset& tileset_of(int tile) const {
    return *std::find_if(tilesets_.rbegin(), tilesets_.rend(), [&](const Tileset& set) { return set.first <= tile; });
  }
  std::string sprite_of(int tile) const {
    const Tileset& set = tileset_of(tile);
    for (const Json& one : set.data["tiles"])
      if (one["id"] == tile - set.first) return fs::path(one["image"].get<std::string>()).stem();
    throw std::runtime_error("no tile " + std::to_string(tile));
  }

  void paint_tiles(const Json& tiles) {
    const int columns = map_["width"];
    for (int i = 0; const Json& value : tiles) {
      const int tile = value, x = i % columns, y = i / columns;
      ++i;
      if (tile == 0) continue;
      const Tileset& set = tileset_of(tile);
      const int across = set.data["columns"], number = tile - set.first;
      const Canvas& look = picture(fs::path(set.data["image"].get<std::string>()).stem());
      picture_.draw(look.part(number % across * cell, number / across * cell, cell, cell), x * cell, y * cell);
    }
  }

  void frame(const Json& zone) {
    const std::string type = zone["type"];
    const int x = int(zone["x"].get<double>()), y = int(zone["y"].get<double>());
    if (zone.value("point", false)) {
      if (type.starts_with("ent_")) picture_.rect(x - 1, y - 1, 3, 3, rgb(0x50d0ff));
      return;
    }
    const Color color = type == "obj_trigger_secret" || type == "ent_secret" ? rgb(0xd050ff)
                        : type == "obj_changelevel"                          ? rgb(0xffffff)
                        : type.starts_with("ent_")                           ? rgb(0x50ff70)
                                                                             : clear;
    picture_.frame(x, y, int(zone["width"].get<double>()), int(zone["height"].get<double>()), color);
  }

  fs::path sprites_;
  SpriteRows rows_;
  Json map_;
  Canvas picture_;
  std::vector<Tileset> tilesets_;
  std::map<std::string, Canvas> pictures_;
};

}  // namespace

int main(int argc, char** argv) {
  if (argc < 4) {
    std::cerr << "usage: level_from_above ASSETS OUT_FOLDER LEVEL.tmj...\n";
    return 2;
  }
  try {
    const fs::path out = argv[2];
    fs::create_directories(out);
    for (const fs::path level : std::span(argv + 3, argv + argc))
      write_png(out / level.stem().concat(".png"), Painter(fs::path(argv[1]) / "sprites", level).paint());
    return 0;
  } catch (const std::exception& fault) {
    std::cerr << "level_from_above: " << fault.what() << '\n';
    return 1;
  }
}
