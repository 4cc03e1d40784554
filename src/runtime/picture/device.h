#pragma once

#include <cstdint>
#include <memory>

#include "runtime/draw.h"
#include "runtime/shader.h"

// What the painter asks of a graphics card. Everything about batching, blending and places is settled before it
// comes here, so that a device without pixels sees the very same calls.
namespace picture {

// Pictures with a number of their own. As a source, 0 is the atlas, which holds all small pictures.
using Texture = std::uint32_t;

struct Vertex {
  float x, y;  // in the units of the view
  float u, v;  // 0 to 1 on the texture
  std::uint32_t color;  // red, green, blue, opacity; the colours are already weighted where Paint says so
  float layer;          // of the atlas
};

// How a source's colours meet the ones below. Textures hold colours weighted by their opacity.
enum class Paint : std::uint8_t {
  weighted,       // as they are
  bare,           // the opacity of the drawing (not of the picture) doesn't weaken them
  bare_on_white,  // the same for multiplying: what isn't covered counts as white
};

struct Factors {
  draw::Factor source, destination, source_alpha, destination_alpha;
  friend bool operator==(const Factors&, const Factors&) = default;
};

// Everything that one draw call has in common.
struct Pass {
  Texture target = 0;
  Texture texture = 0;
  std::uint32_t view = 0;  // changes with the view
  Factors factors{};
  Paint paint = Paint::weighted;
  shader::Program program = shader::Program::none;
  bool smooth = false;
  bool silhouette = false;  // only the picture's shape counts
  friend bool operator==(const Pass&, const Pass&) = default;
};

// From the units of drawing to the target's edges at -1 and 1: x' = across[0] x + across[1] y + across[2].
struct View {
  float across[3] = {0, 0, 0}, down[3] = {0, 0, 0};
};

class Device {
 public:
  virtual ~Device() = default;

  virtual bool has_pixels() const = 0;
  virtual int largest_side() const = 0;

  // Rows run from the top in every texture, also in those that were drawn into.
  virtual Texture make(int width, int height) = 0;
  virtual void free(Texture texture) = 0;
  virtual void write(Texture texture, int x, int y, int width, int height, const std::uint8_t* pixels) = 0;
  virtual void read(Texture texture, int x, int y, int width, int height, std::uint8_t* pixels) = 0;
  virtual void copy(Texture from, Texture to, int x, int y, int width, int height) = 0;
  virtual void clear(Texture texture, const float (&color)[4]) = 0;

  virtual void resize_atlas(int side, int layers) = 0;  // keeps what it holds
  virtual void write_atlas(int layer, int x, int y, int width, int height, const std::uint8_t* pixels) = 0;

  virtual void draw(const Pass& pass, const View& view, const Vertex* quads, int count) = 0;
  virtual void present(Texture finished, int width, int height) = 0;  // fills the window, which is as large
};

std::unique_ptr<Device> make_null_device(bool takes_pixels);  // draws nothing; may want the pictures all the same

class GlContext;
std::unique_ptr<Device> make_gl_device(std::unique_ptr<GlContext> context);

}  // namespace picture
