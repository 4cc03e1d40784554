#pragma once

#include "entities/entity_object.h"

// A door that maps wire.
class DoorEntity : public EntityObject {
  OBJECT(DoorEntity, "ent_door", EntityObject)
  VARIABLE(bool, e_door_open, false)   // from fully open until shut again
  VARIABLE(double, e_sprite_image, 0)  // frame of the picture
  VARIABLE(double, e_door_openFrame, 2)  // from this one on it lets pass

  bool has_external_mask() const { return false; }  // its shape comes from a file of the map
};
