#pragma once

#include "world/illusionary_object.h"

// A lantern on a fence.
class IllusionaryMansionFenceObject : public IllusionaryObject {
  OBJECT(IllusionaryMansionFenceObject, "obj_illusionary_mansionFence", IllusionaryObject)
};
