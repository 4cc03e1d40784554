#pragma once

#include <deque>
#include <string>

#include "core/position.h"
#include "newcore/render/flicker.h"
#include "runtime/asset.h"
#include "runtime/color.h"

// What a bright source leaves in the lens: a streak, a bloom that drags a trail behind it, three ghosts toward the middle
// of the picture and a fringe of colours.
class LensFlare : public Shining {
 public:
  struct Look {
    std::string bloom_sprite, flare_sprite;  // files; "" or "-1" for none
    double bloom_scale = 0.5, flare_xscale = 3, flare_yscale = 2;
    Color colour = color::white;
  };
  LensFlare(double x, double y, const Look& look);

  void draw_flare(const Position& offset);

 private:
  void draw_trail(const Position& place, double base);
  void draw_fringe(const Position& place, double side, double alpha) const;
  void remember(const Position& place);

  Look look_;
  Sprite bloom_, flare_;
  std::deque<Position> afterimages_;  // on the picture, so that it drags with a moving view too; the newest first
  double afterimage_timer_ = 0;
};
