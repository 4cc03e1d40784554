#pragma once

#include <string_view>

#include "core/of_the_moment.h"
#include "runtime/instances.h"

// Between two levels: a short film, then the figures of the level just finished, until the player goes on. The level
// itself stands still behind it.
class LevelEndObject : public Instance {
  OBJECT(LevelEndObject, "obj_level_end", Instance)
  OF_THE_MOMENT
  VARIABLE(Sprite, cinematic, "cin_changelevelA")
  VARIABLE(double, image_previous, 666)  // no frame of the film, so that the first is entered, too
  VARIABLE(bool, level_end, false)       // the player goes on
  VARIABLE(double, fade_alpha, 0)

  static void read_film_ahead();  // while the level fades

  void skip();  // the film, then the figures

  void created() override;
  void step() override;
  void draw_gui() override;
  void clean_up() override;

 private:
  void draw_figures() const;

  std::string_view texgroup_;
};
