#pragma once

#include <cstddef>
#include <cstdint>
#include <string>
#include <vector>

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
