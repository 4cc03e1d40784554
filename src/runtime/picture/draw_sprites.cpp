#include <algorithm>

#include "runtime/instance.h"
#include "runtime/picture/quads.h"

using namespace picture;

namespace picture {

namespace {

// Cells of a picture that is too large for the atlas. Those that the target can't show are left out.
void put_grid(Sprite key, StoredSprite& sprite, int frame, const draw::Part& part, const Layout& layout, double left,
              double top, double right, double bottom, std::uint32_t ink) {
  const double across = (right - left) / part.width, down = (bottom - top) / part.height;
  const Box seen = painter.visible();
  for (int row = 0; row < Grid::cells_along(sprite.height); ++row)
    for (int column = 0; column < Grid::cells_along(sprite.width); ++column) {
      const double cell_left = double(column) * Grid::side, cell_top = double(row) * Grid::side;
      const double x1 = std::max(cell_left, part.left), x2 = std::min(cell_left + Grid::side, part.left + part.width);
      const double y1 = std::max(cell_top, part.top), y2 = std::min(cell_top + Grid::side, part.top + part.height);
      if (x1 >= x2 || y1 >= y2) continue;
      const double l = left + (x1 - part.left) * across, r = left + (x2 - part.left) * across;
      const double t = top + (y1 - part.top) * down, b = top + (y2 - part.top) * down;
      const double xs[] = {layout.shown_x(l, t), layout.shown_x(r, t), layout.shown_x(r, b), layout.shown_x(l, b)};
      const double ys[] = {layout.shown_y(l, t), layout.shown_y(r, t), layout.shown_y(r, b), layout.shown_y(l, b)};
      const auto [x_low, x_high] = std::minmax_element(std::begin(xs), std::end(xs));
      const auto [y_low, y_high] = std::minmax_element(std::begin(ys), std::end(ys));
      if (!seen.overlaps({*x_low, *y_low, *x_high, *y_high})) continue;
      const Texture texture = pictures.cell(key, sprite, frame, column, row);
      if (!texture) continue;
      const auto share = [](double pixel, double start) { return float((pixel - start) / Grid::side); };
      put({share(x1, cell_left), share(y1, cell_top), share(x2, cell_left), share(y2, cell_top), 0, texture}, layout, l,
          t, r, b, ink);
    }
}

}  // namespace

void put_frame(Sprite key, StoredSprite& sprite, int frame, const draw::Part& part, const Layout& layout, double left,
               double top, double right, double bottom, std::uint32_t ink) {
  if (!Pictures::fits_atlas(sprite.width, sprite.height))
    return put_grid(key, sprite, frame, part, layout, left, top, right, bottom, ink);
  Place place = pictures.frame(key, sprite, frame);
  if (part.left != 0 || part.top != 0 || part.width != sprite.width || part.height != sprite.height) {
    const float across = (place.right - place.left) / sprite.width, down = (place.bottom - place.top) / sprite.height;
    place.left += float(part.left) * across;
    place.top += float(part.top) * down;
    place.right = place.left + float(part.width) * across;
    place.bottom = place.top + float(part.height) * down;
  }
  put(place, layout, left, top, right, bottom, ink);
}

namespace {

// One of the nine fields: a stretch of the frame along one side, and where it comes to.
struct Stretch {
  double from, length, to, shown;
};

void put_field(Sprite key, StoredSprite& sprite, int frame, const Stretch& across, const Stretch& down,
               sprites::NineSlice::Tile tile, const Layout& layout, std::uint32_t ink) {
  using enum sprites::NineSlice::Tile;
  if (across.shown <= 0 || down.shown <= 0 || across.length <= 0 || down.length <= 0 || tile == hide) return;
  if (tile == stretch) {
    put_frame(key, sprite, frame, {across.from, down.from, across.length, down.length}, layout, across.to, down.to,
              across.to + across.shown, down.to + down.shown, ink);
    return;
  }
  // `blank` fills only what whole tiles fit into.
  const bool cut = tile != blank;
  for (double y = 0, row = 0; y < down.shown; y += down.length, ++row)
    for (double x = 0, column = 0; x < across.shown; x += across.length, ++column) {
      const double wide = std::min(across.length, across.shown - x), high = std::min(down.length, down.shown - y);
      if (!cut && (wide < across.length || high < down.length)) continue;
      const bool turn_x = tile == mirror && int(column) % 2, turn_y = tile == mirror && int(row) % 2;
      draw::Part part{turn_x ? across.from + across.length - wide : across.from,
                      turn_y ? down.from + down.length - high : down.from, wide, high};
      const double left = across.to + x, top = down.to + y;
      put_frame(key, sprite, frame, part, layout, turn_x ? left + wide : left, turn_y ? top + high : top,
                turn_x ? left : left + wide, turn_y ? top : top + high, ink);
    }
}

// Borders keep their size in pixels; when there is no room for both, they share it.
void put_nine_slice(Sprite key, StoredSprite& sprite, int frame, double width, double height, const Layout& layout,
                    std::uint32_t ink) {
  const sprites::NineSlice& slice = sprite.slice;
  const auto cut = [](double before, double after, double whole, double shown, Stretch (&parts)[3]) {
    before = std::clamp(before, 0.0, whole);
    after = std::clamp(after, 0.0, whole - before);
    const double shrink = before + after > shown ? shown / (before + after) : 1;
    const double first = before * shrink, last = after * shrink;
    parts[0] = {0, before, 0, first};
    parts[1] = {before, whole - before - after, first, shown - first - last};
    parts[2] = {whole - after, after, shown - last, last};
  };
  Stretch across[3], down[3];
  cut(slice.left, slice.right, sprite.width, width, across);
  cut(slice.top, slice.bottom, sprite.height, height, down);
  using Tile = sprites::NineSlice::Tile;
  const Tile tiles[3][3] = {{Tile::stretch, slice.tile[1], Tile::stretch},
                            {slice.tile[0], slice.tile[4], slice.tile[2]},
                            {Tile::stretch, slice.tile[3], Tile::stretch}};
  for (int row = 0; row < 3; ++row)
    for (int column = 0; column < 3; ++column)
      put_field(key, sprite, frame, across[column], down[row], tiles[row][column], layout, ink);
}

}  // namespace
}  // namespace picture

namespace draw {

void sprite(Sprite key, double frame, double x, double y, const Look& look) {
  StoredSprite* sprite = sprite_store::find(key);
  if (!sprite || painter.invisible(look.alpha)) return;
  painter.count_sprite();
  Layout layout{x, y, look.xscale, look.yscale, Turn(look.angle)};
  const std::uint32_t ink = painter.ink(look.tint, look.alpha);
  const int shown = sprite->frame_of(frame);
  if (sprite->slice.enabled) {
    // The scale gives the size; mirrored sides stay mirrored.
    const double width = sprite->width * std::abs(look.xscale), height = sprite->height * std::abs(look.yscale);
    layout.xscale = look.xscale < 0 ? -1 : 1;
    layout.yscale = look.yscale < 0 ? -1 : 1;
    const double left = -sprite->origin_x * look.xscale, top = -sprite->origin_y * look.yscale;
    layout.x += layout.turn.x(left, top);
    layout.y += layout.turn.y(left, top);
    return put_nine_slice(key, *sprite, shown, width, height, layout, ink);
  }
  const double left = -sprite->origin_x, top = -sprite->origin_y;
  if (Pictures::fits_atlas(sprite->width, sprite->height))
    return put(pictures.frame(key, *sprite, shown), layout, left, top, left + sprite->width, top + sprite->height, ink);
  put_frame(key, *sprite, shown, {0, 0, double(sprite->width), double(sprite->height)}, layout, left, top,
            left + sprite->width, top + sprite->height, ink);
}

void sprite_part(Sprite key, double frame, const Part& part, double x, double y, const Look& look) {
  StoredSprite* sprite = sprite_store::find(key);
  if (!sprite || painter.invisible(look.alpha)) return;
  // What lies beyond the frame's edges isn't there.
  const double left = std::max(part.left, 0.0), top = std::max(part.top, 0.0);
  const double right = std::min(part.left + part.width, double(sprite->width));
  const double bottom = std::min(part.top + part.height, double(sprite->height));
  if (left >= right || top >= bottom) return;
  painter.count_sprite();
  const Layout layout{x, y, look.xscale, look.yscale, Turn(look.angle)};
  put_frame(key, *sprite, sprite->frame_of(frame), {left, top, right - left, bottom - top}, layout, left - part.left,
            top - part.top, right - part.left, bottom - part.top, painter.ink(look.tint, look.alpha));
}

void sprite_stretched(Sprite key, double frame, double x, double y, double width, double height, Color tint,
                      double alpha) {
  StoredSprite* sprite = sprite_store::find(key);
  if (!sprite || painter.invisible(alpha)) return;
  painter.count_sprite();
  const std::uint32_t ink = painter.ink(tint, alpha);
  const int shown = sprite->frame_of(frame);
  const Layout layout{x, y, 1, 1, Turn()};
  if (sprite->slice.enabled && width > 0 && height > 0)
    return put_nine_slice(key, *sprite, shown, width, height, layout, ink);
  put_frame(key, *sprite, shown, {0, 0, double(sprite->width), double(sprite->height)}, layout, 0, 0, width, height,
            ink);
}

void sprite_on_corners(Sprite key, double frame, const Corner (&corners)[4], double alpha) {
  StoredSprite* sprite = sprite_store::find(key);
  if (!sprite || painter.invisible(alpha) || !Pictures::fits_atlas(sprite->width, sprite->height)) return;
  painter.count_sprite();
  const Place place = pictures.frame(key, *sprite, sprite->frame_of(frame));
  const std::uint32_t ink = painter.ink(color::white, alpha);
  picture::Vertex* quad = painter.quads(1, place.texture);
  if (!quad) return;
  picture::set(quad[0], corners[0].x, corners[0].y, place.left, place.top, ink, place.layer);
  picture::set(quad[1], corners[1].x, corners[1].y, place.right, place.top, ink, place.layer);
  picture::set(quad[2], corners[2].x, corners[2].y, place.right, place.bottom, ink, place.layer);
  picture::set(quad[3], corners[3].x, corners[3].y, place.left, place.bottom, ink, place.layer);
}

void self(const Instance& instance) { self_with(instance, instance.sprite_index, instance.image_index); }

void self_with(const Instance& instance, Sprite shown, double frame) {
  sprite(shown, frame, instance.x, instance.y,
         {instance.image_xscale, instance.image_yscale, instance.image_angle, instance.image_blend,
          instance.image_alpha});
}

}  // namespace draw
