#pragma once

#include <optional>
#include <string_view>

#include "runtime/asset.h"
#include "runtime/instance.h"
#include "runtime/surface.h"

// What is known of sprites, and sprites made while the game runs. Pictures load when they are first drawn.
namespace sprites {

bool exists(Sprite sprite);
Sprite of(const ObjectType& type);  // what its things begin with; none for types that show nothing
int frames(Sprite sprite);  // 0 when there is no such sprite, and so on
double width(Sprite sprite);
double height(Sprite sprite);
double origin_x(Sprite sprite);
double origin_y(Sprite sprite);
void set_origin(Sprite sprite, double x, double y);
Box bounding_box(Sprite sprite);  // of its mask, from the picture's top left

// What is read from a PNG or JPEG file. The path goes through the path resolver.
struct FileOptions {
  int frames = 1;                  // side by side
  bool remove_background = false;  // the colour of the lower left pixel becomes transparent
  bool smooth = false;
  double origin_x = 0, origin_y = 0;
};
Sprite load(std::string_view path, const FileOptions& options = {});  // none when it can't be read
Sprite from_surface(const Surface& surface, const draw::Part& part, double origin_x = 0, double origin_y = 0);
Sprite copy(Sprite sprite);
void free(Sprite sprite);  // harmless for one that is still named somewhere; named assets stay
bool save_strip(Sprite sprite, std::string_view path);

// The shape that touches.
enum class MaskKind { box, full, ellipse, diamond, precise, none };
struct Mask {
  MaskKind kind = MaskKind::box;
  bool per_frame = false;  // a shape for each frame, or one for all of them together
  std::optional<Box> box;  // by hand; may lie outside the picture
  double tolerance = 0;    // alpha above which a pixel counts, 0 to 255
};
void set_mask(Sprite sprite, const Mask& mask);
bool has_precise_mask(Sprite sprite);

// Scaled to any size with its borders kept.
struct NineSlice {
  double left = 0, top = 0, right = 0, bottom = 0;
  enum class Tile { stretch, repeat, mirror, blank, hide };
  Tile tile[5] = {};  // left, top, right, bottom, centre
  bool enabled = true;
};
void set_nine_slice(Sprite sprite, const NineSlice& slice);

void prefetch_group(std::string_view texture_group);
void flush_group(std::string_view texture_group);

}  // namespace sprites

namespace fonts {
// A font whose glyph k is frame k of the sprite, for the k-th character of `characters`.
Font from_sprite(Sprite sprite, std::string_view characters, bool proportional, double separation);
void free(Font font);
}  // namespace fonts
