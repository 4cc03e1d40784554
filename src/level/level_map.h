#pragma once

#include <vector>

#include "runtime/asset.h"

// The paper map of a level. The player who found it opens it over the view; whoever gives blood sees more of it. Custom
// maps may bring pages of their own, each uncovered by a sacrifice.
class LevelMap {
 public:
  bool enabled = false;  // it is open
  int sacrifices = 4;    // that the level accepts

  void start();  // reads the custom map's pages
  void clear();

  bool is_enable() const { return enabled; }
  void toggle();
  bool can_sacrifice() const;
  void do_sacrifice();

  void progress();  // once in each frame of the level's rules
  void draw();      // over the view

 private:
  void draw_custom_page() const;

  std::vector<Sprite> sprite_custom;
};

bool map_lies_open();  // over the view of the level that runs
