#pragma once

#include "runtime/instances.h"

// Notes of every instance on which layer the room has placed it, `cached_layer`, when the level is about to be written
// as a map. False, and nothing done, when it isn't.
bool cache_instances_layer_variable();

// Lies in a level to do so as the room is made.
class CacheInstancesLayerVariableObject : public Instance {
  OBJECT(CacheInstancesLayerVariableObject, "obj_cache_instances_layer_variable", Instance)
  VARIABLE(bool, cache_done, false)

  void created() override { cache_done = cache_instances_layer_variable(); }
  void step() override { destroy(); }
};
