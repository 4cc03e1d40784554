#pragma once

#include <memory>
#include <vector>

#include "newcore/render/lens_flare.h"
#include "render/view_square.h"

// Adds the flares of all bright sources to the lit picture.
class LensFlareSystem {
 public:
  void add_flare_source(std::shared_ptr<LensFlare> flare) { flare_sources_.push_back(std::move(flare)); }
  void delete_flare_source(const std::shared_ptr<LensFlare>& flare);

  void update() {}
  void draw();
  void clear() { picture_.clear(); }

 private:
  void draw_all_flares();

  ViewSquare picture_;
  std::vector<std::shared_ptr<LensFlare>> flare_sources_;
};
