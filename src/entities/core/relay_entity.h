#pragma once

#include "entities/entity_object.h"

// Passes an activation on: after a delay it fires its target and plays its sound, then it rests for a while. A class
// for its kinds to share, not an object type of its own.
class RelayEntity : public EntityObject {
 public:
  void initialize() override { external_audio.setup(0, x, y); }
  void step() override;

 protected:
  void on_activate() override;
  void fire() override;  // the target, then the sound
  virtual bool lets_pass() { return true; }  // asked before the cooldown
};
