#include "world/props/cycler_object.h"
#include "world/props/decor/decor.h"

// What only one place of the journey has. Where a picture has several frames, a map chooses one by image_index.
namespace {

// The works
KIND(CyclerBoilerObject, "obj_cycler_boiler", CyclerObject)  // burning, cold
KIND(CyclerLiftCageObject, "obj_cycler_liftCage", CyclerObject, depth_offset = 16)
KIND(CyclerLockersObject, "obj_cycler_lockers", CyclerObject)  // five; in the second frame one stands open
KIND(CyclerTankObject, "obj_cycler_tank", CyclerObject)
KIND(CyclerTurbineObject, "obj_cycler_turbine", CyclerObject)  // running, halted

// The mine and the graveyard
KIND(CyclerMinePostObject, "obj_cycler_minePost", CyclerObject)
KIND(CyclerTombstoneObject, "obj_cycler_tombstone", CyclerObject, shadow_bottom = true)  // the fourth bears a name

// The theatre, the cathedral and the organ's hall
KIND(CyclerAltarObject, "obj_cycler_altar", CyclerObject)
KIND(CyclerBellObject, "obj_cycler_bell", CyclerObject)
KIND(CyclerOrganObject, "obj_cycler_organ", CyclerObject)
KIND(CyclerPewObject, "obj_cycler_pew", CyclerObject)      // from behind, turned round
KIND(CyclerSeatsObject, "obj_cycler_seats", CyclerObject)  // likewise

}  // namespace
