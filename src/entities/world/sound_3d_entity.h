#pragma once

#include "entities/world/sounding_entity.h"

// A sound that comes from its place, and moves with it.
class Sound3dEntity : public SoundingEntity {
  OBJECT(Sound3dEntity, "ent_sound_3d", SoundingEntity)
  SHARED_FIELDS(activation, sorting, timers, falloff, sounding)

 protected:
  bool is_heard_from_its_place() const override { return true; }
};
