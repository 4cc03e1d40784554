#pragma once

#include <string>

#include "newcore/character/character_object.h"

// Where a character arrives who comes from another room.
class LandmarkObject : public Instance {
  OBJECT(LandmarkObject, "obj_landmark", Instance)
  VARIABLE(std::string, name, "")

  LandmarkObject() {
    visible = false;
    direction = 270;
  }
};

// Sets off entities when the player's character walks in: once, as long as that one lives.
class WalkInTriggerObject : public Instance {
  OBJECT(WalkInTriggerObject, "obj_trigger", Instance)
  VARIABLE(std::string, target, "")

  WalkInTriggerObject() { visible = false; }
  COLLISION("obj_character", touch_character);

 private:
  Ref<CharacterObject> activated_by_;
};
