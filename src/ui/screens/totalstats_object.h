#pragma once

#include "runtime/instances.h"
#include "runtime/sound.h"

// The figures of a whole run. Any key leads on: to the memorial after a story, to the main menu after an arcade run.
class TotalstatsObject : public Instance {
  OBJECT(TotalstatsObject, "obj_totalstats", Instance)
  VARIABLE(double, black, 1)       // opacity of what covers the screen
  VARIABLE(double, textalpha, 0)
  VARIABLE(bool, theend, false)    // it closes

  void skip();

  void created() override;
  void draw() override;

 private:
  void draw_arcade_background() const;
  void draw_map_name() const;
  void draw_figures();
  void draw_cover();

  PlayingSound audio_instance;
};
