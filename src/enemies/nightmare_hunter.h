#pragma once

#include "enemies/enemy_object.h"

// What the nightmare and the nightmarish share: they also attack from afar, and neither a teleport nor a closing door
// kills them.
class NightmareHunter : public EnemyObject {
 public:
  double slimeTimer = 0;      // units since the last shot
  bool slimeStarted = false;  // an attack from afar was chosen
  bool slimeAtack = false;    // and is seen

  void step() override;
  void draw() override;

 protected:
  using EnemyObject::EnemyObject;
};
