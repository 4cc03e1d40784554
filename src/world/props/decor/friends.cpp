#include "world/props/cycler_object.h"
#include "world/props/decor/decor.h"

// The friends as they were on the first evening, on their feet. Seated ones are chairs of their own.
namespace {

NAMED_KIND(27, ClaudiaObject, "obj_claudia", CyclerObject, shadow_bottom = true)
NAMED_KIND(25, DismasObject, "obj_dismas", CyclerObject, shadow_bottom = true)
NAMED_KIND(26, GestasObject, "obj_gestas", CyclerObject, shadow_bottom = true)

}  // namespace
