#pragma once

#include "entities/entity_object.h"

// A named place, for portals to lead to and for others to go to.
class NodeEntity : public EntityObject {
  OBJECT(NodeEntity, "ent_node", EntityObject)
};
