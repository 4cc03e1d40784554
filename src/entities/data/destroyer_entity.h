#pragma once

#include "entities/data/destroying_entity.h"

// Removes entities, monsters or anything else by name.
class DestroyerEntity : public DestroyingEntity {
  OBJECT(DestroyerEntity, "ent_destroyer", DestroyingEntity)
  SHARED_FIELDS(firing, delay_timer, sorting, one_shot, destroying)
};
