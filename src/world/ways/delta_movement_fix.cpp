#include "world/ways/delta_movement_fix.h"

#include "runtime/collision.h"
#include "runtime/numbers.h"
#include "world/walls/walls.h"

void delta_movement_fix(Instance& self) {
  constexpr double longest_step = 64;
  if (distance_between(self.x, self.y, self.xprevious, self.yprevious) <= longest_step &&
      !collision::line<SolidstructureObject>(self.x, self.y, self.xprevious, self.yprevious, collision::Shape::box, &self))
    return;
  self.x = self.xprevious;
  self.y = self.yprevious;
}
