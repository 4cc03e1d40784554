#include "object_tiles.h"

#include <algorithm>
#include <fstream>
#include <stdexcept>

#include "map_json.h"
#include "whole_file.h"

namespace {

// Doors are placed with many pictures; all others have one.
constexpr const char* many_pictures = "obj_doors";

bool is_door(const std::string& picture, const Picture& look) {
  constexpr int stages = 4;  // from shut to open
  const bool named_so = picture.find("Door_") != std::string::npos || picture.starts_with("spr_door_");
  return look.frames == stages && (named_so || picture == "spr_Gate_secondwing");
}

}  // namespace

ObjectTiles::ObjectTiles(const std::filesystem::path& file, const Manifest& manifest) : manifest_(manifest) {
  int next = 0;
  if (std::ifstream in(file); in) {
    const Json old = Json::parse(in);
    for (const Json& tile : old.at("tiles")) {
      const std::string type = tile.at("type");
      const auto now = manifest.sprite_of_type.find(type);  // the picture of a type may change, its number stays
      const std::string picture = type == many_pictures || now == manifest.sprite_of_type.end()
                                      ? std::filesystem::path(tile.at("image").get<std::string>()).stem().string()
                                      : now->second;
      numbers_.try_emplace({picture, type}, tile.at("id"));
      next = std::max(next, tile.at("id").get<int>() + 1);
    }
  }
  const auto number = [&](const std::string& picture, const std::string& type) {
    if (numbers_.try_emplace({picture, type}, next).second) ++next;
  };
  for (const auto& [type, picture] : manifest.sprite_of_type)
    if (!picture.empty()) number(picture, type);
  for (const auto& [picture, look] : manifest.pictures)
    if (is_door(picture, look)) number(picture, many_pictures);
}

int ObjectTiles::tile(const std::string& type, const std::string& picture) const {
  for (const std::string& of : {type, std::string(many_pictures)})
    if (const auto found = numbers_.find({picture, of}); found != numbers_.end()) return found->second;
  throw std::runtime_error(type + " can't be placed with " + picture);
}

void ObjectTiles::write(const std::filesystem::path& file) const {
  std::map<int, std::pair<std::string, std::string>> tiles;
  int widest = 0, highest = 0;
  for (const auto& [key, number] : numbers_) {
    const auto look = manifest_.pictures.find(key.first);
    if (look == manifest_.pictures.end()) continue;
    tiles[number] = key;
    widest = std::max(widest, look->second.width);
    highest = std::max(highest, look->second.height);
  }
  WholeFile out(file);
  out << R"({"type":"tileset","version":"1.10","name":"objects","columns":0,"margin":0,"spacing":0,)"
      << R"("tilewidth":)" << widest << R"(,"tileheight":)" << highest << R"(,"tilecount":)" << tiles.size()
      << R"(,"grid":{"orientation":"orthogonal","width":1,"height":1},"tiles":[)";
  for (const char* comma = "\n"; const auto& [number, key] : tiles) {
    const auto& [picture, type] = key;
    const Picture& look = manifest_.picture(picture);
    out << comma
        << Json{{"id", number}, {"type", type}, {"image", path_of_picture(picture)},
                {"imagewidth", look.width * look.frames}, {"imageheight", look.height},
                {"x", 0}, {"y", 0}, {"width", look.width}, {"height", look.height}};
    comma = ",\n";
  }
  out << "]}\n";
  out.replace();
}
