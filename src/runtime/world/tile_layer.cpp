#include "runtime/world/tile_layer.h"

#include <cmath>

#include "runtime/picture/painter.h"
#include "runtime/sprites.h"
#include "runtime/tiles.h"

std::shared_ptr<LayerPicture> bake_tiles(const RoomFile& room, const RoomFile::Layer& layer) {
  return LayerPicture::bake([&](LayerPicture::Tiles& tiles) {
    for (std::size_t cell = 0; cell < layer.cells.size() && room.columns > 0; ++cell) {
      const std::uint32_t number = layer.cells[cell] & 0x1fffffff;
      if (number == 0 || number >= room.tiles.size() || !room.tiles[number]) continue;
      const RoomFile::Tile& tile = *room.tiles[number];
      // Larger tiles stand on the centre of their cell.
      const double x = double(cell % room.columns) * room.tile_width + (room.tile_width - tile.width) / 2;
      const double y = double(cell / room.columns) * room.tile_height + (room.tile_height - tile.height) / 2;
      tiles.put(Sprite::named(tile.sprite), {tile.left, tile.top, tile.width, tile.height}, x, y,
                static_cast<int>(layer.cells[cell] >> 29));
    }
  });
}

void draw_layer(const Layer& layer) {
  const double width = sprites::width(layer.background), height = sprites::height(layer.background);
  if (layer.stretch) {
    draw::sprite_stretched(layer.background, layer.background_frame, layer.x, layer.y, room::width(), room::height(),
                           layer.blend, layer.alpha);
  } else if (width > 0 && height > 0) {
    const double left = layer.x - sprites::origin_x(layer.background);
    const double top = layer.y - sprites::origin_y(layer.background);
    const Box seen = picture::painter.visible();
    const auto first = [](double start, double edge, double step) {
      return start + std::floor((edge - start) / step) * step;
    };
    const double x1 = layer.repeat_x ? first(left, seen.left, width) : left;
    const double x2 = layer.repeat_x ? seen.right : left + 1;
    const double y1 = layer.repeat_y ? first(top, seen.top, height) : top;
    const double y2 = layer.repeat_y ? seen.bottom : top + 1;
    for (double y = y1; y < y2; y += height)
      for (double x = x1; x < x2; x += width)
        draw::sprite_part(layer.background, layer.background_frame, {0, 0, width, height}, x, y,
                          {.tint = layer.blend, .alpha = layer.alpha});
  }
  if (layer.picture) layer.picture->draw(layer.x, layer.y, layer.blend, layer.alpha);
}
