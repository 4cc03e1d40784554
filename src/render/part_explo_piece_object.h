#pragma once

#include "runtime/instances.h"

// A burning piece of what blew up.
class PartExploPieceObject : public Instance {
  OBJECT(PartExploPieceObject, "obj_part_explo_piece", Instance)
};
