#pragma once

#include <string>

#include "core/kinds.h"
#include "level/placement_flags.h"

// A door as level makers place it. When the level begins it makes way for a door entity that looks and sounds like its
// picture.
class DoorsObject : public Instance {
  OBJECT(DoorsObject, "obj_doors", Instance)
  VARIABLE(std::string, e_sprite, "")  // these three replace what follows from its picture
  VARIABLE(std::string, e_sound, "")
  VARIABLE(std::string, e_mask, "")
  PLACEMENT_FLAGS

  DoorsObject() { image_speed = 0; }

  void created() override;
  void begin_step() override;

 protected:
  int key_ = 0;  // see DoorEntity::e_door_key
};

KIND(DoorSteelObject, "obj_door_steel", DoorsObject, key_ = 1)
KIND(DoorBrassObject, "obj_door_brass", DoorsObject, key_ = 2)
KIND(DoorCopperObject, "obj_door_copper", DoorsObject, key_ = 3)
