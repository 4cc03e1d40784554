#pragma once

#include "core/kinds.h"

// Walls and whatever else blocks the way.
class SolidstructureObject : public Instance {
  OBJECT(SolidstructureObject, "obj_solidstructure", Instance)
};

// The level's own walls, as against the furniture that also blocks the way. Whatever is thrown bounces off them.
class WorldObject : public SolidstructureObject {
  OBJECT(WorldObject, "obj_world", SolidstructureObject)
};

// Stops walkers, sight, shots and teleports.
class SolidwallObject : public WorldObject {
  OBJECT(SolidwallObject, "obj_solidwall", WorldObject)
};

// As level makers place it; seen in developer mode only.
KIND(LegacyWallObject, "obj_legacy_wall", SolidwallObject, visible = false)
// Stops walkers, but neither sight nor shots.
KIND(LegacyHalfwallObject, "obj_legacy_halfwall", SolidstructureObject, visible = false)
// Closes off the void beyond a level.
KIND(LegacyVoidwallObject, "obj_legacy_voidwall", SolidstructureObject, visible = false)

// The body of a prop: stops walkers.
class CyclerwallObject : public SolidstructureObject {
  OBJECT(CyclerwallObject, "obj_cyclerwall", SolidstructureObject)
  VARIABLE_NOT_SAVED(InstanceRef, e_temp_owner, InstanceRef())
};

// The body of a large prop: stops sight, shots and teleports as well.
class CyclerwallSolidObject : public SolidwallObject {
  OBJECT(CyclerwallSolidObject, "obj_cyclerwall_solid", SolidwallObject)
  VARIABLE_NOT_SAVED(InstanceRef, e_temp_owner, InstanceRef())
};

// What a shut door blocks the way with.
class DoorwallObject : public SolidstructureObject {
  OBJECT(DoorwallObject, "obj_doorwall", SolidstructureObject)
  VARIABLE_NOT_SAVED(InstanceRef, e_temp_owner, InstanceRef())
};
