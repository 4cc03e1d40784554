#pragma once

#include <vector>

class EntityObject;

// Among pictures of one priority the first kind lies undermost.
enum class ScreenKind { fog, cinematic, display, dialogue, fade };

// The lists in which a map entity lies over the whole screen now. Whoever lies in several is drawn in each of them.
struct ScreenPlaces {
  ScreenKind kind = {};
  double priority = 0;  // e_draw_priority; the lowest lies undermost
  bool below_hud = false, above_hud = false;
  bool over_pause = false;  // and once more over the paused level
};

// The pictures that map entities lay over the level in this frame, each list in the order in which it is drawn.
class ScreenLayers {
 public:
  ScreenLayers();
  void draw_below_hud() const { draw(below_hud_); }
  void draw_above_hud() const { draw(above_hud_); }
  void draw_over_pause() const { draw(over_pause_); }

 private:
  struct Picture {
    EntityObject* entity;
    ScreenPlaces places;
  };
  using List = std::vector<Picture>;
  static void draw(const List& list);

  List below_hud_, above_hud_, over_pause_;
};
