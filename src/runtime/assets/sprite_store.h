#pragma once

#include <cstdint>
#include <memory>
#include <string>
#include <vector>

#include "runtime/sprites.h"

// A picture in memory: rows from the top, four bytes a pixel (red, green, blue, opacity), not premultiplied.
struct Image {
  int width = 0, height = 0;
  std::vector<std::uint8_t> pixels;
  bool empty() const { return pixels.empty(); }
  const std::uint8_t* at(int x, int y) const { return &pixels[(std::size_t(y) * width + x) * 4]; }
  std::uint8_t* at(int x, int y) { return &pixels[(std::size_t(y) * width + x) * 4]; }
};

// Nothing when the file is no picture, is cut short, or claims more than 64 million pixels.
Image read_picture(const std::string& absolute_path);  // PNG or JPEG
bool write_png(const std::string& absolute_path, const Image& image);

// The pixels of a frame that touch.
struct PreciseShape {
  int width = 0, height = 0;
  std::vector<std::uint64_t> bits;
  bool at(int x, int y) const {
    if (x < 0 || y < 0 || x >= width || y >= height) return false;
    const std::size_t bit = std::size_t(y) * width + x;
    return bits[bit >> 6] >> (bit & 63) & 1;
  }
};

// What is known of one sprite. Sizes come from the manifest; the picture is read when it is first drawn or when
// its mask needs it.
class StoredSprite {
 public:
  std::string name;  // "" when made at run time
  std::string group;
  std::string file;  // absolute; "" when the picture was handed over
  int frames = 1, width = 1, height = 1;
  double origin_x = 0, origin_y = 0;
  sprites::Mask mask;
  sprites::NineSlice slice{.enabled = false};
  std::uint32_t version = 1;  // changes with the picture, so that the renderer loads it again
  std::uint32_t shown = 0;    // the renderer's number for it

  const Image& strip();  // all frames side by side; empty if it can't be read
  void set_strip(Image image);
  void drop_strip();  // it is read again when needed; a picture without a file stays

  // Boxes lie in the frame, (0, 0) at its top left. Empty when the sprite touches nothing.
  const Box& box(double frame);
  const Box& largest_box();  // over all frames
  bool only_boxes();         // its shape is its box, whatever the frame
  bool touches(double frame, double x, double y);  // a point of the frame

  int frame_of(double frame) const;  // rounded down and wrapped

  void forget_mask() { shapes_.clear(); }

 private:
  struct Shape {
    Box box;
    PreciseShape precise;  // only for precise masks
  };
  void make_shapes();
  Image strip_;
  bool read_ = false;
  std::vector<Shape> shapes_;  // one, or one a frame
  Box largest_;
};

namespace sprite_store {
StoredSprite* find(Sprite sprite);  // null when there is none or it was freed
Sprite add(std::unique_ptr<StoredSprite> sprite);
void remove(Sprite sprite);  // only those that were added
void clear();  // at the end of the program: all that were made at run time, all pictures
}  // namespace sprite_store
