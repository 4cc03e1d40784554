#pragma once

#include "entities/core/relay_entity.h"

// The plain relay.
class ActivatorEntity : public RelayEntity {
  OBJECT(ActivatorEntity, "ent_activator", RelayEntity)
  SHARED_FIELDS(activation, sorting, timers)
};
