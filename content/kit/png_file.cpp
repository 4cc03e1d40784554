#include "png_file.h"

#include <png.h>

#include <cstring>
#include <stdexcept>

namespace kit {

static_assert(sizeof(Color) == 4, "a row of colours is a row of RGBA bytes");

void write_png(const std::filesystem::path& file, const Canvas& picture) {
  png_image image{};
  image.version = PNG_IMAGE_VERSION;
  image.width = png_uint_32(picture.width());
  image.height = png_uint_32(picture.height());
  image.format = PNG_FORMAT_RGBA;
  if (!png_image_write_to_file(&image, file.c_str(), 0, picture.pixels().data(), 0, nullptr))
    throw std::runtime_error("can't write " + file.string() + ": " + image.message);
}

Canvas read_png(const std::filesystem::path& file) {
  png_image image{};
  image.version = PNG_IMAGE_VERSION;
  if (!png_image_begin_read_from_file(&image, file.c_str()))
    throw std::runtime_error("can't read " + file.string() + ": " + image.message);
  image.format = PNG_FORMAT_RGBA;
  std::vector<Color> pixels(std::size_t(image.width) * image.height);
  Canvas picture(int(image.width), int(image.height));
  if (!png_image_finish_read(&image, nullptr, pixels.data(), 0, nullptr))
    throw std::runtime_error("can't read " + file.string() + ": " + image.message);
  picture.each([&](int x, int y, Color) { return pixels[std::size_t(y) * image.width + std::size_t(x)]; });
  return picture;
}

}  // namespace kit
