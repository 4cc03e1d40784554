#pragma once

#include <string>

#include "level/placement_flags.h"
#include "runtime/instances.h"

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

class DoorSteelObject : public DoorsObject {
  OBJECT(DoorSteelObject, "obj_door_steel", DoorsObject)
  DoorSteelObject() { key_ = 1; }
};

class DoorBrassObject : public DoorsObject {
  OBJECT(DoorBrassObject, "obj_door_brass", DoorsObject)
  DoorBrassObject() { key_ = 2; }
};

class DoorCopperObject : public DoorsObject {
  OBJECT(DoorCopperObject, "obj_door_copper", DoorsObject)
  DoorCopperObject() { key_ = 3; }
};
