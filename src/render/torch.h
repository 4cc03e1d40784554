#pragma once

#include "core/ambient_loop.h"
#include "render/prop_light.h"

// A flame that crackles. A hit puts it out; the player and fireballs light it again.
class Torch : public PropLight {
 public:
  Torch() : PropLight(0xc8f0ff, 0x00c8ff) {}
  void begin(Instance& prop);

  InstanceRef id;  // the prop
  Sound sound = "sound_FX_torch";
  AmbientLoop crackle;

  void update() override;
  void destroy() override;
  void light_up();
  void set_destroyed();  // without smoke and sound, as for one that is placed unlit

 private:
  double any_flame() const;
};
