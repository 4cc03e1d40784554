#include "album.h"

#include "png_file.h"

#include <iostream>
#include <stdexcept>

namespace kit {

Album::Album(const std::filesystem::path& assets)
    : folder_(assets / "sprites"), rows_(read_sprite_rows(manifest_folder() / "sprites.tsv")) {
  std::filesystem::create_directories(folder_);
}

const SpriteRow& Album::row(const std::string& name) const {
  auto found = rows_.find(name);
  if (found == rows_.end()) throw std::runtime_error(name + " has no row in sprites.tsv");
  return found->second;
}

void Album::draw(const std::string& name, const std::function<void(Canvas&, int)>& frame) {
  const SpriteRow& size = row(name);
  std::vector<Canvas> frames;
  for (int index = 0; index < size.frames; ++index) {
    frames.emplace_back(size.width, size.height);
    frame(frames.back(), index);
  }
  save(name, frames);
}

void Album::save(const std::string& name, const std::vector<Canvas>& frames) {
  const SpriteRow& size = row(name);
  Canvas strip(size.width * size.frames, size.height);
  if (int(frames.size()) != size.frames)
    throw std::runtime_error(name + " was drawn with " + std::to_string(frames.size()) + " frames; sprites.tsv has " +
                             std::to_string(size.frames));
  for (int index = 0; const Canvas& frame : frames) {
    if (frame.width() != size.width || frame.height() != size.height)
      throw std::runtime_error(name + " was drawn " + std::to_string(frame.width()) + " by " +
                               std::to_string(frame.height()) + "; sprites.tsv has " + std::to_string(size.width) +
                               " by " + std::to_string(size.height));
    strip.draw(frame, size.width * index++, 0);
  }
  write_png(folder_ / (name + ".png"), strip);
}

int make_family(int argc, char** argv, const std::function<void(Album&)>& draw_all) {
  if (argc != 2) {
    std::cerr << "usage: " << argv[0] << " OUT_DIR\n";
    return 2;
  }
  try {
    Album album(argv[1]);
    draw_all(album);
    return 0;
  } catch (const std::exception& fault) {
    std::cerr << argv[0] << ": " << fault.what() << '\n';
    return 1;
  }
}

}  // namespace kit
