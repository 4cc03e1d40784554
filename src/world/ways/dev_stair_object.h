#pragma once

#include "runtime/instances.h"

class PlayerObject;

// Stairs are drawn from above, so their rails end higher or lower than the floor behind them. On such a band a player
// who walks against something slides along, at once, to where the way ahead is free. A class for both kinds to share,
// not an object type of its own.
class StairBand : public Instance {
 public:
  void draw() override;  // for developers

 protected:
  // Moves the player on, there (1) or back (-1). False where the band or the room ends.
  virtual bool slide(PlayerObject& player, int way) const = 0;

  void help(PlayerObject& player) const;
};

class DevStairObject : public StairBand {
  OBJECT(DevStairObject, "obj_dev_stair", Instance)
  COLLISION("obj_Player", touch_player);

 private:
  bool slide(PlayerObject& player, int way) const override;
};

// For stairs that lead to the side. It also moves the player down and up, to get round the rail's foot.
class DevStairSideObject : public StairBand {
  OBJECT(DevStairSideObject, "obj_dev_stairSide", Instance)
  COLLISION("obj_Player", touch_player);

 private:
  bool slide(PlayerObject& player, int way) const override;
};
