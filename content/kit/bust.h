#pragma once
#include "canvas.h"

// The heroine's head and shoulders, whatever her mood
namespace kit {

enum class Mouth { closed, smile, grin, open, frown, teeth };

struct Expression {
  double turn = 0, nod = 0;       // head, degrees
  double lids = 0;                // 0 wide open to 1 shut
  double brows = 0;               // -1 sorrow, 1 anger
  double look_x = 0, look_y = 0;  // where the pupils point, -1 to 1
  double pupil = 1;               // small when frightened
  Mouth mouth = Mouth::closed;
  bool tears = false;
  Color iris = rgb(0xe02020);
};

Canvas draw_bust(const Expression& face);  // 48 by 80

}  // namespace kit
