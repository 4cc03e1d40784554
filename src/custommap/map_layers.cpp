#include "custommap/map_layers.h"

#include <cmath>
#include <map>

#include "core/message_box.h"
#include "core/saved_games.h"
#include "custommap/globals_custommap.h"
#include "custommap/map_property.h"
#include "custommap/map_tiles.h"
#include "entities/assets/asset_path.h"
#include "entities/core/tiled_parse_object.h"
#include "entities/core/unique_id.h"
#include "entities/entity_object.h"
#include "runtime/instances.h"
#include "runtime/room.h"
#include "runtime/sprites.h"
#include "runtime/tiles.h"
#include "world/props/illusionary_error_object.h"

namespace {

struct LayersOfMap {
  const Placement& how;
  MapTiles tiles;
  double tile_width, tile_height;
  double width, height;  // pixels
  std::map<std::string, Sprite>& pictures;  // by their paths: layers may share one
};

// An entry of a tile layer: the number of a tile, and three bits above it that mirror and turn it.
struct Cell {
  std::uint32_t number = 0;
  int flips = 0;
  explicit Cell(double entry) {
    if (!(entry >= 0 && entry <= 0xffffffff)) return;
    const auto bits = static_cast<std::uint32_t>(entry);
    number = bits & 0x1fffffff;
    flips = static_cast<int>(bits >> 29);
  }
};

bool is_visible(const Record& record) {
  const Value& visible = record.get("visible");
  return !visible.is_numeric() || visible.truth();
}

// Row by row from the top. Tiles stand on the centre of their cell, whatever their size.
std::shared_ptr<LayerPicture> bake(const List& entries, const LayersOfMap& map) {
  return LayerPicture::bake([&](LayerPicture::Tiles& picture) {
    double x = 0, y = 0;
    for (const Value& entry : entries) {
      const Cell cell(entry.number());
      if (const std::optional<MapTiles::Tile> tile = map.tiles[cell.number])
        picture.put(tile->picture, tile->part, x + (map.tile_width - tile->part.width) / 2,
                    y + (map.tile_height - tile->part.height) / 2, cell.flips);
      x += map.tile_width;
      if (x < map.width) continue;
      x = 0;
      y += map.tile_height;
      if (y >= map.height) break;
    }
  });
}

Sprite load_image(const std::string& image, const LayersOfMap& map) {
  const std::optional<std::string>& folder = map.how.assets_folder;
  const std::string path =
      folder ? get_file_dir_of_asset("sprites", *folder, image, "") : global::custommap_folder + image;
  const auto [known, is_new] = map.pictures.try_emplace(path);
  const Sprite picture = is_new ? known->second = sprites::load(path, {.smooth = true}) : known->second;
  if (!picture) report_recoverable_fault("WARNING! No picture can be read from \"" + path + "\" for an image layer.");
  return picture;
}

std::string described(const Instance& instance) {
  return instance.object_type().name() + " on position X: " + text_of(instance.x) + ", Y: " + text_of(instance.y);
}

// In Tiled a new property is a text unless its maker says otherwise. A number or a colour that it spells is one, too.
Value meant_by(const Value& value, const Instance& instance, const std::string& name) {
  const std::string& text = value.as_text();
  const DeclaredVariable* variable = text.empty() ? nullptr : instance.object_type().variable(name);
  if (!variable || variable->kind > FieldKind::flag) return value;
  if (const Value color = color_in_map(text); color.defined()) return color;
  if (double number; !spells_number(text, number) && text != "true" && text != "false")
    report_recoverable_fault("WARNING! '" + name + "' parameter in " + described(instance) + " is no number: \"" +
                             text + "\"");
  return value;
}

// Many map entities only show, write or save. A scene that is to go on by one of them would hold its player for ever.
void tell_of_idle_target(const Instance& instance, const std::string& name, const Value& value) {
  if (name != "e_target" || value.as_text().empty() || instance.object_type().variable(name)) return;
  if (instance.as<EntityObject>())
    report_recoverable_fault("WARNING! " + described(instance) + " sets nothing off: its e_target \"" +
                             value.as_text() + "\" waits in vain");
}

void set_properties(Instance& instance, const Record& object, bool make_unique) {
  for (const Value& entry : object.list("properties")) {
    const Record* property = entry.as_record();
    if (!property) continue;
    const std::string& name = property->get("name").as_text();
    Value value = value_of_property(*property);
    if (!value.defined()) {
      report_recoverable_fault("WARNING! '" + name + "' parameter in object with index '" +
                               std::to_string(instance.object_type().number()) + "' has undefined value!");
      continue;
    }
    if (make_unique && value.is_text()) value = with_last_unique_id(value.as_text());
    tell_of_idle_target(instance, name, value);
    instance.set(name, meant_by(value, instance, name));
  }
}

struct Scale {
  double x, y;
};

// A type with nothing to draw keeps its scale. Some things are born mirrored or small.
void stretch(Instance& instance, double width, double height, const Scale& born) {
  if (const double drawn = instance.sprite_width(); width != 0 && drawn != 0)
    instance.image_xscale = width / drawn * born.x;
  if (const double drawn = instance.sprite_height(); height != 0 && drawn != 0)
    instance.image_yscale = height / drawn * born.y;
}

void create_object(const Record& object, const Layer& layer, double offset_x, double offset_y, const Placement& how) {
  const double own_x = object.get("x").number(), own_y = object.get("y").number();
  const double x = std::floor(own_x + offset_x), y = std::floor(own_y + offset_y);
  const std::string& word = object.get("type").as_text();
  const std::string name = tiled_parse_object(word);
  const ObjectType* type = ObjectType::named(name);
  if (!type) {
    report_recoverable_fault("ERROR! Can't create object '" + word + "' on position X: " + text_of(own_x) + ", Y: " +
                             text_of(own_y) + "\nIt does not exist in the game !");
    Record error;
    error["original_name"] = name;
    Instance& mark = create_on_layer(IllusionaryErrorObject::type(), x, y, layer, error);
    mark.visible = is_visible(object);
    keep_in_saves(mark);
    return;
  }
  Instance& instance = create_on_layer(*type, x, y, layer);
  keep_in_saves(instance);
  const Scale born{instance.image_xscale, instance.image_yscale};
  const bool shows_itself = instance.visible;  // markers of level makers don't
  if (how.assets_folder) instance.set("e_assets_folder", *how.assets_folder);
  set_properties(instance, object, how.make_unique);
  instance.image_angle = -object.get("rotation").number();
  instance.visible = shows_itself && is_visible(object);
  if (!object.get("point").truth()) stretch(instance, object.get("width").number(), object.get("height").number(), born);
}

void create_layer(const Record& source, double depth, const LayersOfMap& map) {
  const Placement& how = map.how;
  const std::string& type = source.get("type").as_text();
  if (type == "objectgroup" && !how.things) return;
  for (const Value& entry : source.list("properties")) {
    const Record* property = entry.as_record();
    if (property && property->get("name").as_text() == "depth" && property->get("value").is(Value::Kind::number))
      depth = property->get("value").number();
  }
  Layer& layer = room::create_layer(source.get("name").as_text(), depth);
  global::custommap_layers->emplace_back(layer.number);
  const double offset_x = source.get("offsetx").number(), offset_y = source.get("offsety").number();
  layer.x = source.get("x").number() + offset_x;
  layer.y = source.get("y").number() + offset_y;
  layer.visible = is_visible(source);

  if (type == "imagelayer" && how.image_layers) {
    layer.background = load_image(source.get("image").as_text(), map);
    global::custommap_backgrounds->emplace_back(layer.number);
    if (layer.background) global::custommap_assets->emplace_back(layer.background);
  } else if (type == "tilelayer" && how.tile_layers && !map.tiles.empty()) {
    layer.picture = bake(source.list("data"), map);
    global::custommap_backgrounds->emplace_back(layer.number);
  } else if (type == "objectgroup") {
    for (const Value& object : source.list("objects"))
      if (const Record* described = object.as_record())
        create_object(*described, layer, how.x + offset_x, how.y + offset_y, how);
  }
}

}  // namespace

void create_layers_using_array_of_structs(const Record& map, const Placement& how) {
  const double tile_width = map.get("tilewidth").number(), tile_height = map.get("tileheight").number();
  std::map<std::string, Sprite> pictures;
  const LayersOfMap layers{how, MapTiles(how.tile_layers ? map.get("tilesets") : Value(), how.tiles_folder), tile_width,
                           tile_height, map.get("width").number() * tile_width, map.get("height").number() * tile_height,
                           pictures};
  const List& sources = map.list("layers");
  for (std::size_t index = sources.size(); index-- > 0;)
    if (const Record* source = sources[index].as_record()) create_layer(*source, -static_cast<double>(index), layers);
}
