#pragma once

#include "entities/entity_object.h"

// A door that maps wire.
class DoorEntity : public EntityObject {
  OBJECT(DoorEntity, "ent_door", EntityObject)

  bool has_external_mask() const { return false; }  // its shape comes from a file of the map
};
