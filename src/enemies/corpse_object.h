#pragma once

#include "runtime/instances.h"

// What is left of a monster.
class CorpseObject : public Instance {
  OBJECT(CorpseObject, "obj_corpse", Instance)
};
