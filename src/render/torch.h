#pragma once

#include "render/prop_light.h"

// A flame that crackles. A hit puts it out; the player and fireballs light it again.
class Torch : public PropLight {
 public:
  explicit Torch(Instance& owner);

  InstanceRef id;  // the prop
  Sound sound = "sound_FX_torch";
  PlayingSound audio_instance;

  void update() override;
  void destroy() override;
  void light_up();
  void set_destroyed();  // without smoke and sound, as for one that is placed unlit
  void refresh_sound();

 private:
  double any_flame() const;
};
