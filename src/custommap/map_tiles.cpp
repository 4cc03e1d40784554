#include "custommap/map_tiles.h"

#include <algorithm>
#include <cmath>

#include "core/message_box.h"
#include "custommap/globals_custommap.h"
#include "entities/assets/asset_path.h"
#include "runtime/files.h"
#include "runtime/sprites.h"

namespace {

// Near the map, or in the map's own folder.
Sprite load_picture(const std::string& image, const std::string& assets_folder) {
  if (const Sprite near_map = sprites::load(global::custommap_folder + image, {.smooth = true})) return near_map;
  return sprites::load(get_file_dir_of_asset("sprites", assets_folder, image, ""), {.smooth = true});
}

// How many tiles a picture holds in one direction. A partial last column or row counts, but not where a margin or a
// spacing tells tiles from the rest.
std::int64_t tiles_along(double length, double tile, double margin, double spacing) {
  constexpr double highest_tile_number = 0x1fffffff;
  const double tiles = margin == 0 && spacing == 0 ? std::ceil(length / tile)
                                                   : std::floor((length - margin + spacing) / (tile + spacing));
  return static_cast<std::int64_t>(std::clamp(tiles, 0.0, highest_tile_number));
}

}  // namespace

MapTiles::MapTiles(const Value& tilesets, const std::string& assets_folder) {
  bool unusable = false;
  if (!tilesets.as_list()) return;
  for (const Value& entry : *tilesets.as_list()) {
    const Record* source = entry.as_record();
    const std::string image = source ? source->get("image").as_text() : "";
    const double tile_width = source ? source->get("tilewidth").number() : 0;
    const double tile_height = source ? source->get("tileheight").number() : 0;
    if (image.empty() || !(tile_width > 0) || !(tile_height > 0)) {
      unusable = true;
      continue;
    }
    const Sprite picture = load_picture(image, assets_folder);
    if (!picture) {
      report_fault(
          "Can't read tileset!\nTileset picture file did not exists or path of it points to not reachable location.\n"
          "Actual path to tileset picture file is :\n" + image +
          "\nThis path should point to file located near your map or in folder with same name as your map (located "
          "also near your map).\n\nIf path are wrong, you can edit path of tileset file by clicking on tileset name "
          "in \"Tilesets\" panel, pressing of \"Edit tileset\", then in new opened window pressing \"Image\" row and "
          "selecting apeared \"Edit...\" button.\nOr you can just reimport tilest.");
      continue;
    }
    const double margin = std::max(0.0, source->get("margin").number()),
                 spacing = std::max(0.0, source->get("spacing").number());
    tilesets_.push_back({source->get("firstgid").whole(),
                         tiles_along(source->get("imagewidth").number(), tile_width, margin, spacing),
                         tiles_along(source->get("imageheight").number(), tile_height, margin, spacing), tile_width,
                         tile_height, margin, spacing, picture});
  }
  if (unusable)
    report_fault(
        "Can't read tileset!\nMost likely you will need to reimport it. Please make sure that \"Type:\" is \"Based on "
        "Tileset Image\". And \"Embed in map\" flag is set to true.");
}

MapTiles::~MapTiles() {
  for (const Tileset& tileset : tilesets_) sprites::free(tileset.picture);
}

std::optional<MapTiles::Tile> MapTiles::operator[](std::uint32_t number) const {
  if (number == 0) return std::nullopt;
  // Where numbers overlap, the later tileset has them.
  for (auto tileset = tilesets_.rbegin(); tileset != tilesets_.rend(); ++tileset) {
    const std::int64_t tile = number - tileset->first;
    if (tile < 0 || tile >= tileset->columns * tileset->rows) continue;
    const auto place = [&](std::int64_t number, double size) {
      return tileset->margin + static_cast<double>(number) * (size + tileset->spacing);
    };
    const double left = place(tile % tileset->columns, tileset->tile_width);
    const double top = place(tile / tileset->columns, tileset->tile_height);
    if (left >= sprites::width(tileset->picture) || top >= sprites::height(tileset->picture)) return std::nullopt;
    return Tile{tileset->picture, {left, top, tileset->tile_width, tileset->tile_height}};
  }
  return std::nullopt;
}
