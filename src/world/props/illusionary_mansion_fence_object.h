#pragma once

#include "runtime/collision.h"
#include "world/props/illusionary_object.h"

// A lantern on the post of a fence.
class IllusionaryMansionFenceObject : public IllusionaryObject {
  OBJECT(IllusionaryMansionFenceObject, "obj_illusionary_mansionFence", IllusionaryObject)

  void created() override {
    Super::created();
    const ObjectType* post = ObjectType::named("obj_cycler_mansionFenceM");
    if (const Instance* below = collision::point(x, y + 16, *post, collision::Shape::box)) depth = below->depth - 1;
  }
};
