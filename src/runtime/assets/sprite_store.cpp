#include "runtime/assets/sprite_store.h"

#include <algorithm>
#include <chrono>
#include <cmath>
#include <optional>
#include <unordered_map>

#include "runtime/assets/manifest.h"
#include "runtime/assets/picture_reader.h"

namespace {

struct Store {
  std::unordered_map<std::uint32_t, std::unique_ptr<StoredSprite>> sprites;
  std::uint32_t next_key = 0x80000000u;
  std::unique_ptr<PictureReader> reader;  // from the first picture that is read ahead
};
Store store;

std::function<void(const std::string& name, double waited)> late_listener;

PictureReader& reader() {
  if (!store.reader) store.reader = std::make_unique<PictureReader>();
  return *store.reader;
}

std::unique_ptr<StoredSprite> from_manifest(Sprite sprite) {
  const manifest::SpriteRow* row = manifest::sprite(sprite);
  if (!row) return nullptr;
  auto stored = std::make_unique<StoredSprite>();
  stored->name = row->name;
  stored->group = row->group;
  stored->file = manifest::data_folder() + "/sprites/" + row->name + ".png";
  stored->frames = row->frames;
  stored->width = row->width;
  stored->height = row->height;
  stored->origin_x = row->origin_x;
  stored->origin_y = row->origin_y;
  stored->mask = row->mask;
  return stored;
}

}  // namespace

const Image& StoredSprite::strip() {
  if (!read_ && !file.empty()) {
    read_ = true;
    const auto asked = std::chrono::steady_clock::now();
    const bool is_late = !store.reader || !store.reader->has(file);
    std::optional<Image> ahead = store.reader ? store.reader->take(file) : std::nullopt;
    const std::chrono::duration<double> waited = std::chrono::steady_clock::now() - asked;
    if (is_late && late_listener) late_listener(name, waited.count());
    strip_ = ahead ? std::move(*ahead) : read_picture(file);
    // A picture that is smaller than its row promises would be read beyond its end.
    if (strip_.width < width * frames || strip_.height < height) strip_ = Image();
  }
  return strip_;
}

void StoredSprite::read_ahead() {
  if (!read_ && !file.empty()) reader().ask(file);
}

void StoredSprite::read_ahead_first() {
  if (!read_ && !file.empty()) reader().ask_first(file);
}

bool StoredSprite::is_coming() const { return !read_ && store.reader && store.reader->is_coming(file); }

void StoredSprite::stop_reading() {
  if (store.reader) store.reader->forget(file);
}

void StoredSprite::set_strip(Image image) {
  strip_ = std::move(image);
  read_ = true;
  file.clear();
  ++version;
  shapes_.clear();
}

void StoredSprite::drop_strip() {
  if (file.empty()) return;
  strip_ = Image();
  read_ = false;
}

int StoredSprite::frame_of(double frame) const {
  if (frames <= 1 || !std::isfinite(frame)) return 0;
  const double wrapped = std::fmod(std::floor(frame), frames);
  return static_cast<int>(wrapped < 0 ? wrapped + frames : wrapped);
}

void StoredSprite::make_shapes() {
  using sprites::MaskKind;
  shapes_.resize(mask.per_frame ? frames : 1);
  const bool needs_pixels = mask.kind == MaskKind::precise || (!mask.box && mask.kind != MaskKind::full &&
                                                               mask.kind != MaskKind::none);
  const Image* image = needs_pixels ? &strip() : nullptr;
  for (std::size_t shape = 0; shape < shapes_.size(); ++shape) {
    Shape& made = shapes_[shape];
    if (mask.kind == MaskKind::none) continue;
    made.box = Box{0, 0, double(width), double(height)};
    if (image && !image->empty()) {
      const int first = mask.per_frame ? static_cast<int>(shape) : 0;
      const int last = mask.per_frame ? first : frames - 1;
      Box opaque{double(width), double(height), 0, 0};
      if (mask.kind == MaskKind::precise) {
        made.precise.width = width;
        made.precise.height = height;
        made.precise.bits.assign((std::size_t(width) * height + 63) / 64, 0);
      }
      for (int frame = first; frame <= last; ++frame)
        for (int y = 0; y < height; ++y)
          for (int x = 0; x < width; ++x) {
            if (image->at(frame * width + x, y)[3] <= mask.tolerance) continue;
            opaque.left = std::min<double>(opaque.left, x);
            opaque.top = std::min<double>(opaque.top, y);
            opaque.right = std::max<double>(opaque.right, x + 1);
            opaque.bottom = std::max<double>(opaque.bottom, y + 1);
            if (mask.kind == MaskKind::precise) {
              const std::size_t bit = std::size_t(y) * width + x;
              made.precise.bits[bit >> 6] |= std::uint64_t{1} << (bit & 63);
            }
          }
      made.box = opaque.empty() ? Box() : opaque;
    }
    if (mask.box) made.box = *mask.box;
  }
  largest_ = shapes_[0].box;
  for (const Shape& shape : shapes_) {
    if (shape.box.empty()) continue;
    if (largest_.empty()) largest_ = shape.box;
    largest_ = {std::min(largest_.left, shape.box.left), std::min(largest_.top, shape.box.top),
                std::max(largest_.right, shape.box.right), std::max(largest_.bottom, shape.box.bottom)};
  }
}

const Box& StoredSprite::box(double frame) {
  if (shapes_.empty()) make_shapes();
  return shapes_[shapes_.size() == 1 ? 0 : std::min<std::size_t>(frame_of(frame), shapes_.size() - 1)].box;
}

const Box& StoredSprite::largest_box() {
  if (shapes_.empty()) make_shapes();
  return largest_;
}

bool StoredSprite::only_boxes() {
  using sprites::MaskKind;
  return mask.kind == MaskKind::box || mask.kind == MaskKind::full || mask.kind == MaskKind::none;
}

bool StoredSprite::touches(double frame, double x, double y) {
  const Box& box = this->box(frame);
  if (!box.contains(x, y)) return false;
  switch (mask.kind) {
    case sprites::MaskKind::precise:
      return shapes_[shapes_.size() == 1 ? 0 : frame_of(frame)].precise.at(static_cast<int>(std::floor(x)),
                                                                            static_cast<int>(std::floor(y)));
    case sprites::MaskKind::ellipse:
    case sprites::MaskKind::diamond: {
      const double across = (x - (box.left + box.right) / 2) / (box.width() / 2);
      const double down = (y - (box.top + box.bottom) / 2) / (box.height() / 2);
      return mask.kind == sprites::MaskKind::ellipse ? across * across + down * down <= 1
                                                     : std::abs(across) + std::abs(down) <= 1;
    }
    default: return true;
  }
}

namespace sprite_store {

StoredSprite* find(Sprite sprite) {
  if (!sprite) return nullptr;
  const auto found = store.sprites.find(sprite.key());
  if (found != store.sprites.end()) return found->second.get();
  auto stored = from_manifest(sprite);
  if (!stored) return nullptr;
  return (store.sprites[sprite.key()] = std::move(stored)).get();
}

Sprite add(std::unique_ptr<StoredSprite> sprite) {
  const std::uint32_t key = store.next_key++;
  store.sprites[key] = std::move(sprite);
  return Sprite::with_key(key);
}

void remove(Sprite sprite) {
  if (sprite.key() >= 0x80000000u) store.sprites.erase(sprite.key());
}

void clear() { store = Store(); }

void tell_of_late_pictures(std::function<void(const std::string& name, double waited)> listener) {
  late_listener = std::move(listener);
}

void wait_for_reader(double seconds) {
  if (store.reader) store.reader->wait_until_idle(seconds);
}

}  // namespace sprite_store
