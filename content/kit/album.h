#pragma once
#include "canvas.h"
#include "manifest.h"

#include <filesystem>
#include <functional>
#include <string>
#include <vector>

namespace kit {

// Where a family's sprites go. Size and frame count come from the sprite's row in the manifest, so
// they are changed there and nowhere else:
//
//     int main(int argc, char** argv) {
//         return kit::make_family(argc, argv, [](kit::Album& album) {
//             album.draw("spr_key", [](kit::Canvas& canvas, int frame) { canvas.ball(8, 8, 4, 4, palette::brass); });
//         });
//     }
class Album {
 public:
  explicit Album(const std::filesystem::path& assets);

  const SpriteRow& row(const std::string& name) const;  // throws on a name that the manifest lacks
  const SpriteRows& rows() const { return rows_; }

  // Calls `frame` with an empty canvas for each frame of the row.
  void draw(const std::string& name, const std::function<void(Canvas&, int frame)>& frame);
  // For frames made elsewhere; they must fit the row.
  void save(const std::string& name, const std::vector<Canvas>& frames);

 private:
  std::filesystem::path folder_;
  SpriteRows rows_;
};

// The whole main() of a sprite family: make_FAMILY OUT_DIR writes OUT_DIR/sprites/NAME.png.
// A fault is told on the error output and gives 1.
int make_family(int argc, char** argv, const std::function<void(Album&)>& draw_all);

}  // namespace kit
