#pragma once

#include <cstdint>
#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "runtime/assets/image.h"
#include "runtime/sprites.h"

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
  void read_ahead();       // on another thread, after what was asked for before
  void read_ahead_first();
  bool is_coming() const;  // it is still being read, and strip() would have to wait
  void stop_reading();     // nobody wants to see it any more
  void set_strip(Image image);
  void drop_strip();  // it is read again when needed; a picture without a file stays

  // Boxes lie in the frame, (0, 0) at its top left. Empty when the sprite touches nothing.
  const Box& box(double frame);
  const Box& largest_box();  // over all frames
  bool only_boxes();         // its shape is its box, whatever the frame
  bool touches(double frame, double x, double y);  // a point of the frame

  int frame_of(double frame) const;  // rounded down and wrapped
  std::int64_t pixels() const { return std::int64_t(width) * height * frames; }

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

// For who measures frames. A fast machine outruns the thread that reads ahead, so frames that follow one another at
// once have to leave it the time that a player's would.
void wait_for_reader(double seconds);  // at most
// Hears of each picture that a frame reads by itself, and how long it stood still for one that was still being read.
void tell_of_late_pictures(std::function<void(const std::string& name, double waited)> listener);
}  // namespace sprite_store
