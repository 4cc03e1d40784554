#pragma once

#include "entities/world/sounding_entity.h"

// A sound that is equally loud everywhere.
class SoundEntity : public SoundingEntity {
  OBJECT(SoundEntity, "ent_sound", SoundingEntity)
  SHARED_FIELDS(activation, sorting, timers, sounding)

 protected:
  bool is_heard_from_its_place() const override { return false; }
};
