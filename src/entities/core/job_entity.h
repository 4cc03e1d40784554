#pragma once

#include "entities/entity_object.h"

// Does a job when it is activated or, with e_disable off, in every step while it is on. Some fire a target afterwards.
// A class for its kinds to share, not an object type of its own.
class JobEntity : public EntityObject {
 public:
  void step() override;

 protected:
  void on_activate() override;
  void fire() override;  // the target, then the sound
};
