#include "runtime/sprites.h"

#include <algorithm>

#include "runtime/assets/manifest.h"
#include "runtime/assets/sprite_store.h"
#include "runtime/files.h"
#include "runtime/picture/pictures.h"
#include "runtime/picture/prefetch.h"
#include "runtime/picture/read_back.h"
#include "runtime/picture/screen.h"

using picture::painter;
using picture::pictures;

namespace {

// The colour of the lower left pixel becomes transparent; smoothed edges become half transparent.
void remove_background(Image& image) {
  const std::uint8_t* corner = image.at(0, image.height - 1);
  const std::uint8_t background[3] = {corner[0], corner[1], corner[2]};
  for (std::size_t i = 0; i < image.pixels.size(); i += 4)
    if (std::equal(background, background + 3, &image.pixels[i])) image.pixels[i + 3] = 0;
}

void soften_edges(Image& image) {
  const Image sharp = image;
  for (int y = 0; y < image.height; ++y)
    for (int x = 0; x < image.width; ++x) {
      if (sharp.at(x, y)[3] == 0) continue;
      const bool edge = (x > 0 && !sharp.at(x - 1, y)[3]) || (x + 1 < image.width && !sharp.at(x + 1, y)[3]) ||
                        (y > 0 && !sharp.at(x, y - 1)[3]) || (y + 1 < image.height && !sharp.at(x, y + 1)[3]);
      if (edge) image.at(x, y)[3] /= 2;
    }
}

// What was handed over keeps its own picture; nothing is read from a file again.
Sprite add(Image image, int frames, double origin_x, double origin_y) {
  auto made = std::make_unique<StoredSprite>();
  made->frames = frames;
  made->width = std::max(1, image.width / frames);
  made->height = image.height;
  made->origin_x = origin_x;
  made->origin_y = origin_y;
  made->set_strip(std::move(image));
  return sprite_store::add(std::move(made));
}

}  // namespace

namespace sprites {

Sprite of(const ObjectType& type) { return manifest::sprite_of_type(type.name()); }

bool exists(Sprite sprite) { return sprite_store::find(sprite) != nullptr; }
int frames(Sprite sprite) {
  const StoredSprite* found = sprite_store::find(sprite);
  return found ? found->frames : 0;
}
double width(Sprite sprite) {
  const StoredSprite* found = sprite_store::find(sprite);
  return found ? found->width : 0;
}
double height(Sprite sprite) {
  const StoredSprite* found = sprite_store::find(sprite);
  return found ? found->height : 0;
}
double origin_x(Sprite sprite) {
  const StoredSprite* found = sprite_store::find(sprite);
  return found ? found->origin_x : 0;
}
double origin_y(Sprite sprite) {
  const StoredSprite* found = sprite_store::find(sprite);
  return found ? found->origin_y : 0;
}
void set_origin(Sprite sprite, double x, double y) {
  if (StoredSprite* found = sprite_store::find(sprite)) {
    found->origin_x = x;
    found->origin_y = y;
  }
}
Box bounding_box(Sprite sprite) {
  StoredSprite* found = sprite_store::find(sprite);
  return found ? found->largest_box() : Box();
}

Sprite load(std::string_view path, const FileOptions& options) {
  const std::string place = files::resolve(path, files::Purpose::read);
  if (place.empty()) return {};
  Image image = read_picture(place);
  if (image.empty() || image.width < 1 || image.height < 1) return {};
  if (options.remove_background) remove_background(image);
  if (options.remove_background && options.smooth) soften_edges(image);
  const int frames = std::clamp(options.frames, 1, image.width);
  return add(std::move(image), frames, options.origin_x, options.origin_y);
}

Sprite from_surface(const Surface& surface, const draw::Part& part, double origin_x, double origin_y) {
  if (!surface.exists()) return {};
  const int width = std::clamp(int(part.width), 1, 16384), height = std::clamp(int(part.height), 1, 16384);
  // What lies beyond the surface is transparent.
  Surface copied(width, height);
  {
    const draw::Keep keep;
    painter.change_brush() = picture::Brush();
    const Surface::Target target(copied);
    surface.draw_part(part, 0, 0);
  }
  Image made = picture::read_back(*copied.data(), 0, 0, copied.data()->columns, copied.data()->rows);
  // Without pixels every sprite is a full one, so that it can be touched.
  if (!painter.device().has_pixels()) std::fill(made.pixels.begin(), made.pixels.end(), 255);
  return add(std::move(made), 1, origin_x, origin_y);
}

Sprite copy(Sprite sprite) {
  StoredSprite* from = sprite_store::find(sprite);
  if (!from) return {};
  auto made = std::make_unique<StoredSprite>(*from);
  made->name.clear();
  made->shown = 0;
  made->drop_strip();
  return sprite_store::add(std::move(made));
}

void free(Sprite sprite) {
  if (StoredSprite* found = sprite_store::find(sprite)) {
    if (found->name.empty()) pictures.forget(sprite, *found);
    sprite_store::remove(sprite);
  }
}

bool save_strip(Sprite sprite, std::string_view path) {
  StoredSprite* found = sprite_store::find(sprite);
  const std::string place = files::resolve(path, files::Purpose::write);
  return found && !place.empty() && !found->strip().empty() && write_png(place, found->strip());
}

void set_mask(Sprite sprite, const Mask& mask) {
  if (StoredSprite* found = sprite_store::find(sprite)) {
    found->mask = mask;
    found->forget_mask();
  }
}

bool has_precise_mask(Sprite sprite) {
  const StoredSprite* found = sprite_store::find(sprite);
  return found && found->mask.kind == MaskKind::precise;
}

void set_nine_slice(Sprite sprite, const NineSlice& slice) {
  if (StoredSprite* found = sprite_store::find(sprite)) found->slice = slice;
}

void prefetch_group(std::string_view group) {
  if (!screen::reads_ahead()) return;
  for (const manifest::SpriteRow& row : manifest::sprites())
    if (row.group == group) picture::prefetch(Sprite::named(row.name));
}

void flush_group(std::string_view group) {
  for (const manifest::SpriteRow& row : manifest::sprites()) {
    if (row.group != group) continue;
    const Sprite sprite = Sprite::named(row.name);
    if (StoredSprite* found = sprite_store::find(sprite)) {
      pictures.forget(sprite, *found);
      found->stop_reading();
      found->drop_strip();
    }
  }
}

}  // namespace sprites
