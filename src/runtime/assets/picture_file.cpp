#include <csetjmp>
#include <cstdio>
#include <cstring>
#include <filesystem>
#include <memory>

#include <jpeglib.h>
#include <jerror.h>
#include <png.h>

#include "runtime/assets/image.h"
#include "runtime/files.h"

namespace {

constexpr std::size_t largest_picture = 64'000'000;  // pixels; more is a fault or an attack

struct CloseFile {
  void operator()(std::FILE* file) const { std::fclose(file); }
};
using File = std::unique_ptr<std::FILE, CloseFile>;

bool fits(std::size_t width, std::size_t height) {
  return width > 0 && height > 0 && width <= largest_picture / height;
}

Image read_png(const std::string& path) {
  png_image header{};
  header.version = PNG_IMAGE_VERSION;
  Image image;
  if (png_image_begin_read_from_file(&header, path.c_str()) && fits(header.width, header.height)) {
    header.format = PNG_FORMAT_RGBA;
    image.width = static_cast<int>(header.width);
    image.height = static_cast<int>(header.height);
    image.pixels.resize(PNG_IMAGE_SIZE(header));
    if (!png_image_finish_read(&header, nullptr, image.pixels.data(), 0, nullptr)) image = Image();
  }
  png_image_free(&header);
  return image;
}

struct JpegTrouble {
  jpeg_error_mgr manager;
  std::jmp_buf out;
};

// The library reports trouble by jumping, so nothing with a destructor lives between the jump and its target.
bool decode_jpeg(std::FILE* file, Image& image) {
  jpeg_decompress_struct decoder{};
  JpegTrouble trouble;
  decoder.err = jpeg_std_error(&trouble.manager);
  trouble.manager.error_exit = [](j_common_ptr info) {
    std::longjmp(reinterpret_cast<JpegTrouble*>(info->err)->out, 1);
  };
  trouble.manager.emit_message = [](j_common_ptr info, int) {
    // The library would make up the rest of a file that was cut short, however large it claims to be.
    const int trouble = info->err->msg_code;
    if (trouble == JWRN_JPEG_EOF || trouble == JWRN_HIT_MARKER) info->err->error_exit(info);
  };
  if (setjmp(trouble.out)) {
    jpeg_destroy_decompress(&decoder);
    return false;
  }
  jpeg_create_decompress(&decoder);
  jpeg_stdio_src(&decoder, file);
  jpeg_read_header(&decoder, TRUE);
  const bool good = fits(decoder.image_width, decoder.image_height);
  if (good) {
    decoder.out_color_space = JCS_EXT_RGBA;
    jpeg_start_decompress(&decoder);
    image.width = static_cast<int>(decoder.output_width);
    image.height = static_cast<int>(decoder.output_height);
    image.pixels.resize(std::size_t(image.width) * image.height * 4);
    while (decoder.output_scanline < decoder.output_height) {
      JSAMPROW row = image.at(0, static_cast<int>(decoder.output_scanline));
      jpeg_read_scanlines(&decoder, &row, 1);
    }
    jpeg_finish_decompress(&decoder);
  }
  jpeg_destroy_decompress(&decoder);
  return good;
}

}  // namespace

Image read_picture(const std::string& absolute_path) {
  File file(std::fopen(absolute_path.c_str(), "rb"));
  if (!file) return {};
  unsigned char start[8] = {};
  if (std::fread(start, 1, sizeof start, file.get()) != sizeof start) return {};
  if (png_sig_cmp(start, 0, sizeof start) == 0) return read_png(absolute_path);
  if (start[0] != 0xff || start[1] != 0xd8) return {};
  std::rewind(file.get());
  Image image;
  return decode_jpeg(file.get(), image) ? image : Image();
}

bool write_png(const std::string& absolute_path, const Image& image) {
  if (image.empty() || files::is_protected(absolute_path)) return false;
  png_image header{};
  header.version = PNG_IMAGE_VERSION;
  header.width = static_cast<png_uint_32>(image.width);
  header.height = static_cast<png_uint_32>(image.height);
  header.format = PNG_FORMAT_RGBA;
  const std::string unfinished = absolute_path + ".new";
  std::error_code error;
  std::filesystem::create_directories(std::filesystem::path(absolute_path).parent_path(), error);
  if (png_image_write_to_file(&header, unfinished.c_str(), 0, image.pixels.data(), 0, nullptr)) {
    std::filesystem::rename(unfinished, absolute_path, error);
    if (!error) return true;
  }
  std::filesystem::remove(unfinished, error);
  return false;
}
