#pragma once
#include "canvas.h"

#include <vector>

// Heads and shoulders of the story's people, whatever their mood
namespace kit {

// Hair from root to tip. What lies near the head, 1, turns with it; what lies on the shoulders, 0, doesn't.
struct Lock {
  struct Place {
    double x, y, near = 1;
  } root, bend, tip;
  double thick;
};

struct Head {
  Ramp coat, hair;
  Color iris;
  bool horn = false, broad = false;              // a man's muzzle and neck, and short ears
  std::vector<Lock> behind{}, on_shoulders{}, over{};  // over: the forehead
};

Head zoz_head(), abel_head(), claudia_head(), dismas_head(), gestas_head();

enum class Mouth { closed, smile, grin, open, frown, teeth };

struct Expression {
  double turn = 0, nod = 0;       // head, degrees
  double lids = 0;                // 0 wide open to 1 shut
  double brows = 0;               // -1 sorrow, 1 anger
  double look_x = 0, look_y = 0;  // where the pupils point, -1 to 1
  double pupil = 1;               // small when frightened
  Mouth mouth = Mouth::closed;
  bool tears = false;
  Color iris = clear;  // or the head's own
};

Canvas draw_bust(const Head& head, const Expression& face);  // 48 by 80

}  // namespace kit
