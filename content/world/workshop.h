#pragma once
#include "kit/album.h"
#include "solid.h"

#include <functional>
#include <iosfwd>
#include <map>
#include <string>

namespace world {

// Takes the models and drawings of this family. In the build they become sprites; with --measure the
// workshop prints the manifest rows that the models need instead:
//
//     make_world --measure | content/sprite_rows
class Workshop {
 public:
  explicit Workshop(kit::Album& album) : album_(&album) {}
  explicit Workshop(std::ostream& rows) : rows_(&rows) {}

  // A prop: its model is built anew for each frame. Frame size and origin follow from the model. Things
  // that hang have their origin `lift` pixels above the floor of the model.
  void build(const std::string& sprite, int frames, const std::function<void(Solid&, int frame)>& model, int lift = 0);
  void build(const std::string& sprite, const std::function<void(Solid&)>& model, int lift = 0);
  // A flat picture of stated size.
  void draw(const std::string& sprite, int frames, int width, int height, int origin_x, int origin_y,
            const std::function<void(kit::Canvas&, int frame)>& frame);
  // The same with the origin in the middle.
  void draw(const std::string& sprite, int frames, int width, int height,
            const std::function<void(kit::Canvas&, int frame)>& frame) {
    draw(sprite, frames, width, height, width / 2, height / 2, frame);
  }
  // What of the sprite is solid, where the manifest's usual "box" is wrong. Comes before the sprite.
  void mask(const std::string& sprite, const std::string& kind) { masks_[sprite] = kind; }
  void save(const std::string& sprite, int origin_x, int origin_y, const std::vector<kit::Canvas>& frames);

 private:
  void print_row(const std::string& sprite, std::size_t frames, int width, int height, int origin_x,
                 int origin_y) const;

  kit::Album* album_ = nullptr;
  std::ostream* rows_ = nullptr;
  std::map<std::string, std::string> masks_;
};

// The family, one shelf a file.
void make_tiles(Workshop&);
void make_doors(Workshop&);
void make_lamps(Workshop&);
void make_pickups(Workshop&);
void make_furniture(Workshop&);
void make_kitchen_and_bath(Workshop&);
void make_small_things(Workshop&);
void make_written_things(Workshop&);
void make_garden(Workshop&);
void make_machines(Workshop&);
void make_places(Workshop&);
void make_glows(Workshop&);
void make_particles(Workshop&);
void make_markers(Workshop&);

}  // namespace world
