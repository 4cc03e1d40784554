#include "runtime/world/room_file.h"

#include <filesystem>
#include <fstream>
#include <sstream>

#include "runtime/error.h"
#include "runtime/json.h"
#include "runtime/sprites.h"

namespace {

constexpr std::uint32_t tile_number = 0x1fffffff;  // the upper bits of an id mirror and turn the tile

Value read_json(const std::filesystem::path& path) {
  std::ifstream file(path, std::ios::binary);
  std::stringstream text;
  text << file.rdbuf();
  const json::Result result = json::parse(text.str());
  if (!file || !result || !result.value.as_record())
    throw Error("ERROR! The room " + path.string() + " can't be read. " + result.error);
  return result.value;
}

std::string sprite_in(const std::string& image) { return std::filesystem::path(image).stem().string(); }

// "#aarrggbb" becomes a colour with red in the low byte.
Value color_of(const std::string& digits) {
  if (digits.size() < 7) return {};
  const std::string last_six = digits.substr(digits.size() - 6);
  const unsigned long rgb = std::stoul(last_six, nullptr, 16);
  return static_cast<double>((rgb & 255) << 16 | (rgb & 0xff00) | rgb >> 16);
}

Record properties_of(const Record& owner) {
  Record properties;
  for (const Value& entry : owner.list("properties")) {
    const Record* property = entry.as_record();
    if (!property) continue;
    const Value& value = property->get("value");
    properties[property->get("name").as_text()] =
        property->get("type").as_text() == "color" ? color_of(value.as_text()) : value;
  }
  return properties;
}

void read_tileset(RoomFile& room, const Record& entry, const std::filesystem::path& folder) {
  const auto first = static_cast<std::size_t>(entry.get("firstgid").whole());
  const std::string& source = entry.get("source").as_text();
  const Value external = source.empty() ? Value() : read_json(folder / source);
  const Record& tileset = external.as_record() ? *external.as_record() : entry;
  const auto tile_at = [&](std::size_t id) -> RoomFile::Tile& {
    if (room.tiles.size() <= first + id) room.tiles.resize(first + id + 1);
    if (!room.tiles[first + id]) room.tiles[first + id].emplace();
    return *room.tiles[first + id];
  };
  if (const std::string& image = tileset.get("image").as_text(); !image.empty()) {
    const double width = tileset.get("tilewidth").number(), height = tileset.get("tileheight").number();
    const int columns = tileset.get("columns").whole();
    for (int id = 0; columns > 0 && id < tileset.get("tilecount").whole(); ++id)
      tile_at(static_cast<std::size_t>(id)) = {sprite_in(image), id % columns * width, id / columns * height, width, height, ""};
  }
  for (const Value& described : tileset.list("tiles")) {
    const Record* own = described.as_record();
    if (!own) continue;
    RoomFile::Tile& tile = tile_at(static_cast<std::size_t>(own->get("id").whole()));
    tile.type = own->has("type") ? own->get("type").as_text() : own->get("class").as_text();
    // A picture's first frame is a part of its file.
    const auto side = [&](const char* of_part, const char* of_image) {
      return own->get(own->has(of_part) ? of_part : of_image).number();
    };
    if (own->has("image"))
      tile = {sprite_in(own->get("image").as_text()), own->get("x").number(), own->get("y").number(),
              side("width", "imagewidth"), side("height", "imageheight"), tile.type};
  }
}

// Objects that show a tile stand with the lower left corner of their picture at their position; the game places
// things by the origin of their sprite.
RoomFile::Object read_object(const RoomFile& room, const Record& entry) {
  RoomFile::Object object;
  object.type = entry.has("type") ? entry.get("type").as_text() : entry.get("class").as_text();
  object.x = entry.get("x").number();
  object.y = entry.get("y").number();
  object.angle = -entry.get("rotation").number();
  object.visible = !entry.has("visible") || entry.get("visible").truth();
  object.properties = properties_of(entry);
  const double width = entry.get("width").number(), height = entry.get("height").number();
  if (!entry.get("point").truth()) {
    if (width != 0) object.width = width;
    if (height != 0) object.height = height;
  }
  const std::size_t number = static_cast<std::uint32_t>(entry.get("gid").number()) & tile_number;
  if (number > 0 && number < room.tiles.size() && room.tiles[number]) {
    const RoomFile::Tile& tile = *room.tiles[number];
    if (object.type.empty()) object.type = tile.type;
    const Sprite sprite = Sprite::named(tile.sprite);
    object.sprite = sprite;
    object.x += sprites::origin_x(sprite) * width / tile.width;
    object.y += sprites::origin_y(sprite) * height / tile.height - height;
    if (width == tile.width) object.width.reset();
    if (height == tile.height) object.height.reset();
  }
  return object;
}

}  // namespace

RoomFile RoomFile::read(const std::string& absolute_path) {
  const std::filesystem::path path(absolute_path);
  const Value content = read_json(path);
  const Record& map = *content.as_record();
  RoomFile room;
  room.tile_width = map.get("tilewidth").number();
  room.tile_height = map.get("tileheight").number();
  room.columns = map.get("width").whole();
  room.width = map.get("width").number() * room.tile_width;
  room.height = map.get("height").number() * room.tile_height;
  room.properties = properties_of(map);
  // Older editors drop a map's class; a property of that name survives them.
  room.map_class = map.get("class").as_text();
  if (room.map_class.empty() && room.properties.has("class")) room.map_class = room.properties.get("class").as_text();
  for (const Value& entry : map.list("tilesets"))
    if (const Record* tileset = entry.as_record()) read_tileset(room, *tileset, path.parent_path());
  for (const Value& entry : map.list("layers")) {
    const Record* source = entry.as_record();
    if (!source) continue;
    Layer layer;
    layer.name = source->get("name").as_text();
    layer.x = source->get("offsetx").number();
    layer.y = source->get("offsety").number();
    layer.visible = !source->has("visible") || source->get("visible").truth();
    const Record properties = properties_of(*source);
    layer.depth = properties.has("depth") ? properties.get("depth").number() : -static_cast<double>(room.layers.size());
    for (const Value& cell : source->list("data")) layer.cells.push_back(static_cast<std::uint32_t>(cell.number()));
    layer.image = sprite_in(source->get("image").as_text());
    for (const Value& object : source->list("objects"))
      if (const Record* described = object.as_record()) layer.objects.push_back(read_object(room, *described));
    room.layers.push_back(std::move(layer));
  }
  return room;
}
