#include "world/props/cycler_object.h"
#include "world/props/decor/decor.h"

// What only one place of the journey has. Where a picture has several frames, a map chooses one by image_index.
namespace {

// The works
DECOR(CyclerBoilerObject, "obj_cycler_boiler", CyclerObject)  // burning, cold
DECOR(CyclerLiftCageObject, "obj_cycler_liftCage", CyclerObject, depth_offset = 16)
DECOR(CyclerLockersObject, "obj_cycler_lockers", CyclerObject)  // five; in the second frame one stands open
DECOR(CyclerTankObject, "obj_cycler_tank", CyclerObject)
DECOR(CyclerTurbineObject, "obj_cycler_turbine", CyclerObject)  // running, halted

// The mine and the graveyard
DECOR(CyclerMinePostObject, "obj_cycler_minePost", CyclerObject)
DECOR(CyclerTombstoneObject, "obj_cycler_tombstone", CyclerObject, shadow_bottom = true)  // the fourth bears a name

// The theatre, the cathedral and the organ's hall
DECOR(CyclerAltarObject, "obj_cycler_altar", CyclerObject)
DECOR(CyclerBellObject, "obj_cycler_bell", CyclerObject)
DECOR(CyclerOrganObject, "obj_cycler_organ", CyclerObject)
DECOR(CyclerPewObject, "obj_cycler_pew", CyclerObject)      // from behind, turned round
DECOR(CyclerSeatsObject, "obj_cycler_seats", CyclerObject)  // likewise

}  // namespace
