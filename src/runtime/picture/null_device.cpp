#include <cstring>

#include "runtime/picture/device.h"

namespace picture {
namespace {

class NullDevice : public Device {
 public:
  explicit NullDevice(bool takes_pixels) : takes_pixels_(takes_pixels) {}
  bool has_pixels() const override { return takes_pixels_; }
  int largest_side() const override { return 16384; }
  Texture make(int, int) override { return ++last_; }
  void free(Texture) override {}
  void write(Texture, int, int, int, int, const std::uint8_t*) override {}
  void read(Texture, int, int, int width, int height, std::uint8_t* pixels) override {
    std::memset(pixels, 0, std::size_t(width) * height * 4);
  }
  void copy(Texture, Texture, int, int, int, int) override {}
  void clear(Texture, const float (&)[4]) override {}
  void resize_atlas(int, int) override {}
  void write_atlas(int, int, int, int, int, const std::uint8_t*) override {}
  void draw(const Pass&, const View&, const Vertex*, int) override {}
  void present(Texture, int, int) override {}

 private:
  bool takes_pixels_;
  Texture last_ = 0;
};

}  // namespace

std::unique_ptr<Device> make_null_device(bool takes_pixels) { return std::make_unique<NullDevice>(takes_pixels); }

}  // namespace picture
