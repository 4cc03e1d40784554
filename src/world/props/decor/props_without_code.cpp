// Props of the families that react and that can be used. These stand in their rooms like any furniture.
#include "world/props/decor/decor.h"
#include "world/props/interact_fireplace_object.h"
#include "world/props/interact_usable_object.h"

namespace {

NAMED_DECOR(74, InteractChainCorpse1Object, "obj_interact_chainCorpse1", InteractObject)
DECOR(InteractChainCorpse2Object, "obj_interact_chainCorpse2", InteractChainCorpse1Object)
NAMED_DECOR(26, InteractChainGestasObject, "obj_interact_chainGestas", InteractObject)
NAMED_DECOR(25, InteractChainDismasObject, "obj_interact_chainDismas", InteractChainGestasObject)
NAMED_DECOR(74, InteractCorpsePikeObject, "obj_interact_corpsePike", InteractChainCorpse1Object, shadow_bottom = true)
NAMED_DECOR(27, InteractCursedClaudiaObject, "obj_interact_cursedClaudia", InteractObject, shadow_bottom = true)
NAMED_DECOR(25, InteractCursedDismasObject, "obj_interact_cursedDismas", InteractCursedClaudiaObject)
NAMED_DECOR(26, InteractCursedGestasObject, "obj_interact_cursedGestas", InteractCursedClaudiaObject)
NAMED_DECOR(27, InteractHangedClaudiaObject, "obj_interact_hangedClaudia", InteractObject)
NAMED_DECOR(88, InteractFrogObject, "obj_interact_frog", InteractObject, depth_offset = 8, shadow_bottom = true)
NAMED_DECOR(65, InteractIndust1Object, "obj_interact_indust1", InteractObject, shadow_enable = false)
NAMED_DECOR(66, InteractIndust5Object, "obj_interact_indust5", InteractIndust1Object)
NAMED_DECOR(66, InteractIndust6Object, "obj_interact_indust6", InteractIndust1Object)
NAMED_DECOR(67, InteractIndust7Object, "obj_interact_indust7", InteractIndust1Object)
NAMED_DECOR(67, InteractIndust8Object, "obj_interact_indust8", InteractIndust1Object)
NAMED_DECOR(67, InteractIndust9Object, "obj_interact_indust9", InteractIndust1Object)
NAMED_DECOR(67, InteractIndust10Object, "obj_interact_indust10", InteractIndust1Object)
DECOR(InteractMinitumbaObject, "obj_interact_minitumba", InteractObject)
DECOR(InteractPillarObject, "obj_interact_pillar", InteractObject)
DECOR(InteractSteamWallObject, "obj_interact_steamWall", InteractObject, shadow_enable = false)
NAMED_DECOR(41, InteractWoodObject, "obj_interact_wood", InteractObject)

DECOR(InteractFireplaceCursedObject, "obj_interact_fireplace_cursed", InteractFireplaceObject,
      fireplace_color_light = fireplace_color_bloom = 255)
NAMED_DECOR(89, InteractFishSuperMansionObject, "obj_interact_fishSuperMansion", InteractUsableObject)
NAMED_DECOR(44, InteractToiletObject, "obj_interact_toilet", InteractUsableObject, depth_offset = 4)
NAMED_DECOR(44, InteractToiletCursedObject, "obj_interact_toiletCursed", InteractUsableObject, depth_offset = 4)
NAMED_DECOR(45, InteractWashbasinObject, "obj_interact_washbasin", InteractUsableObject, depth_offset = 4)
NAMED_DECOR(45, InteractWashCursedObject, "obj_interact_washCursed", InteractUsableObject, depth_offset = 4)

}  // namespace
