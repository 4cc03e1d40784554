// Props of the families that react and that can be used. These stand in their rooms like any furniture.
#include "world/props/decor/decor.h"
#include "world/props/interact_fireplace_object.h"
#include "world/props/interact_usable_object.h"

namespace {

DECOR(InteractChainCorpse1Object, "obj_interact_chainCorpse1", InteractObject)
DECOR(InteractChainCorpse2Object, "obj_interact_chainCorpse2", InteractChainCorpse1Object)
DECOR(InteractChainGestasObject, "obj_interact_chainGestas", InteractObject)
DECOR(InteractChainDismasObject, "obj_interact_chainDismas", InteractChainGestasObject)
DECOR(InteractCorpsePikeObject, "obj_interact_corpsePike", InteractChainCorpse1Object, shadow_bottom = true)
DECOR(InteractCursedClaudiaObject, "obj_interact_cursedClaudia", InteractObject, shadow_bottom = true)
DECOR(InteractCursedDismasObject, "obj_interact_cursedDismas", InteractCursedClaudiaObject)
DECOR(InteractCursedGestasObject, "obj_interact_cursedGestas", InteractCursedClaudiaObject)
DECOR(InteractHangedClaudiaObject, "obj_interact_hangedClaudia", InteractObject)
DECOR(InteractFrogObject, "obj_interact_frog", InteractObject, depth_offset = 8, shadow_bottom = true)
DECOR(InteractIndust1Object, "obj_interact_indust1", InteractObject, shadow_enable = false)
DECOR(InteractIndust5Object, "obj_interact_indust5", InteractIndust1Object)
DECOR(InteractIndust6Object, "obj_interact_indust6", InteractIndust1Object)
DECOR(InteractIndust7Object, "obj_interact_indust7", InteractIndust1Object)
DECOR(InteractIndust8Object, "obj_interact_indust8", InteractIndust1Object)
DECOR(InteractIndust9Object, "obj_interact_indust9", InteractIndust1Object)
DECOR(InteractIndust10Object, "obj_interact_indust10", InteractIndust1Object)
DECOR(InteractMinitumbaObject, "obj_interact_minitumba", InteractObject)
DECOR(InteractPillarObject, "obj_interact_pillar", InteractObject)
DECOR(InteractSteamWallObject, "obj_interact_steamWall", InteractObject, shadow_enable = false)
DECOR(InteractWoodObject, "obj_interact_wood", InteractObject)

DECOR(InteractFireplaceCursedObject, "obj_interact_fireplace_cursed", InteractFireplaceObject,
      fireplace_color_light = fireplace_color_bloom = 255)
DECOR(InteractFishSuperMansionObject, "obj_interact_fishSuperMansion", InteractUsableObject)
DECOR(InteractToiletObject, "obj_interact_toilet", InteractUsableObject, depth_offset = 4)
DECOR(InteractToiletCursedObject, "obj_interact_toiletCursed", InteractUsableObject, depth_offset = 4)
DECOR(InteractWashbasinObject, "obj_interact_washbasin", InteractUsableObject, depth_offset = 4)
DECOR(InteractWashCursedObject, "obj_interact_washCursed", InteractUsableObject, depth_offset = 4)

}  // namespace
