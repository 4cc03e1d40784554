#pragma once

#include "world/illusionary_object.h"

// A painting that looks back: in its frame 4 the eyes glow.
class IllusionaryScarypictureObject : public IllusionaryObject {
  OBJECT(IllusionaryScarypictureObject, "obj_illusionary_scarypicture", IllusionaryObject)
};
