#include "world/props/decor/decor.h"
#include "world/props/illusionary_object.h"

namespace {

DECOR(IllusionaryAerosolObject, "obj_illusionary_aerosol", IllusionaryObject)
DECOR(IllusionaryBatsObject, "obj_illusionary_bats", IllusionaryObject, depth_offset = -16)
DECOR(IllusionaryBookAObject, "obj_illusionary_bookA", IllusionaryObject, depth_offset = 12)
DECOR(IllusionaryBookBObject, "obj_illusionary_bookB", IllusionaryObject)
ANY_OF(IllusionaryBookRndObject, "obj_illusionary_bookRnd", IllusionaryObject, "obj_illusionary_bookA",
       "obj_illusionary_bookB")
DECOR(IllusionaryBooksAObject, "obj_illusionary_booksA", IllusionaryObject)
DECOR(IllusionaryBooksBObject, "obj_illusionary_booksB", IllusionaryObject)
ANY_OF(IllusionaryBooksRndObject, "obj_illusionary_booksRnd", IllusionaryObject, "obj_illusionary_booksA",
       "obj_illusionary_booksB")
DECOR(IllusionaryBorshObject, "obj_illusionary_borsh", IllusionaryObject)
DECOR(IllusionaryBushLittleAObject, "obj_illusionary_bushLittleA", IllusionaryObject)
DECOR(IllusionaryBushLittleBObject, "obj_illusionary_bushLittleB", IllusionaryObject)
ANY_OF(IllusionaryBushLittleRndObject, "obj_illusionary_bushLittleRnd", IllusionaryObject,
       "obj_illusionary_bushLittleA", "obj_illusionary_bushLittleB")
DECOR(IllusionaryCanAObject, "obj_illusionary_canA", IllusionaryObject)
DECOR(IllusionaryCanBObject, "obj_illusionary_canB", IllusionaryObject)
DECOR(IllusionaryCanCObject, "obj_illusionary_canC", IllusionaryObject)
DECOR(IllusionaryCanDObject, "obj_illusionary_canD", IllusionaryObject)
ANY_OF(IllusionaryCanRandObject, "obj_illusionary_canRand", IllusionaryObject, "obj_illusionary_canA",
       "obj_illusionary_canB", "obj_illusionary_canC", "obj_illusionary_canD")
DECOR(IllusionaryFlashlighObject, "obj_illusionary_flashligh", IllusionaryObject)
DECOR(IllusionaryFlyObject, "obj_illusionary_fly", IllusionaryObject, depth_offset = 64)
DECOR(IllusionaryForksObject, "obj_illusionary_forks", IllusionaryObject)
DECOR(IllusionaryHairBrushObject, "obj_illusionary_hairBrush", IllusionaryObject)
DECOR(IllusionaryHangmanObject, "obj_illusionary_hangman", IllusionaryObject, depth_offset = -8)
DECOR(IllusionaryHitObject, "obj_illusionary_hit", IllusionaryObject)
DECOR(IllusionaryMeatObject, "obj_illusionary_meat", IllusionaryObject)
DECOR(IllusionaryMonsterScorchObject, "obj_illusionary_monsterScorch", IllusionaryObject, depth_offset = 32)
DECOR(IllusionaryNoteObject, "obj_illusionary_note", IllusionaryObject)
DECOR(IllusionaryNotepadObject, "obj_illusionary_notepad", IllusionaryObject)
DECOR(IllusionaryPapersObject, "obj_illusionary_papers", IllusionaryObject)
DECOR(IllusionaryPotionAObject, "obj_illusionary_potionA", IllusionaryObject)
DECOR(IllusionaryPotionBObject, "obj_illusionary_potionB", IllusionaryObject)
ANY_OF(IllusionaryPotionRndObject, "obj_illusionary_potionRnd", IllusionaryObject, "obj_illusionary_potionA",
       "obj_illusionary_potionB")
DECOR(IllusionaryPurpleShtoraAObject, "obj_illusionary_purpleShtoraA", IllusionaryObject)
DECOR(IllusionaryPurpleShtoraBObject, "obj_illusionary_purpleShtoraB", IllusionaryObject)
DECOR(IllusionaryPurpleShtoraCObject, "obj_illusionary_purpleShtoraC", IllusionaryObject)
DECOR(IllusionaryPurpleShtoraDObject, "obj_illusionary_purpleShtoraD", IllusionaryObject)
ANY_OF(IllusionaryPurpleShtoraRandObject, "obj_illusionary_purpleShtoraRand", IllusionaryObject,
       "obj_illusionary_purpleShtoraA", "obj_illusionary_purpleShtoraB", "obj_illusionary_purpleShtoraC",
       "obj_illusionary_purpleShtoraD")
DECOR(IllusionaryRunObject, "obj_illusionary_run", IllusionaryObject)
DECOR(IllusionarySalfetkasObject, "obj_illusionary_salfetkas", IllusionaryObject)
DECOR(IllusionarySaltObject, "obj_illusionary_salt", IllusionaryObject)
DECOR(IllusionaryScrollObject, "obj_illusionary_scroll", IllusionaryObject)
DECOR(IllusionaryShootObject, "obj_illusionary_shoot", IllusionaryObject)
DECOR(IllusionarySingObject, "obj_illusionary_sing", IllusionaryObject)
DECOR(IllusionarySleepersAObject, "obj_illusionary_sleepersA", IllusionaryObject)
DECOR(IllusionarySmallLeavesAObject, "obj_illusionary_smallLeavesA", IllusionaryObject)
DECOR(IllusionarySmallLeavesBObject, "obj_illusionary_smallLeavesB", IllusionaryObject)
ANY_OF(IllusionarySmallLeavesRndObject, "obj_illusionary_smallLeavesRnd", IllusionaryObject,
       "obj_illusionary_smallLeavesA", "obj_illusionary_smallLeavesB")
DECOR(IllusionaryTableCakeObject, "obj_illusionary_tableCake", IllusionaryObject)
DECOR(IllusionaryTablePaperObject, "obj_illusionary_tablePaper", IllusionaryObject)
DECOR(IllusionaryTablePhotoObject, "obj_illusionary_tablePhoto", IllusionaryObject)
DECOR(IllusionaryTablePlantAObject, "obj_illusionary_tablePlantA", IllusionaryObject)
DECOR(IllusionaryTablePlateObject, "obj_illusionary_tablePlate", IllusionaryObject)
DECOR(IllusionaryTablePlateSoupObject, "obj_illusionary_tablePlateSoup", IllusionaryObject)
DECOR(IllusionaryTableSoupObject, "obj_illusionary_tableSoup", IllusionaryObject)
DECOR(IllusionaryTableTangerinesObject, "obj_illusionary_tableTangerines", IllusionaryObject)
DECOR(IllusionaryTableVaseObject, "obj_illusionary_tableVase", IllusionaryObject)
DECOR(IllusionaryTableVodkaObject, "obj_illusionary_tableVodka", IllusionaryObject)
DECOR(IllusionaryTeaCupObject, "obj_illusionary_teaCup", IllusionaryObject)
DECOR(IllusionaryTowelObject, "obj_illusionary_towel", IllusionaryObject)
DECOR(IllusionaryTrashObject, "obj_illusionary_trash", IllusionaryObject)
DECOR(IllusionaryTwoPlantsObject, "obj_illusionary_twoPlants", IllusionaryObject, depth_offset = 11)
DECOR(IllusionaryWallCorkboardObject, "obj_illusionary_wallCorkboard", IllusionaryObject)
DECOR(IllusionaryWallHangerObject, "obj_illusionary_wallHanger", IllusionaryObject)
DECOR(IllusionaryWallMirrorObject, "obj_illusionary_wallMirror", IllusionaryObject)
DECOR(IllusionaryWallPhotoAObject, "obj_illusionary_wallPhotoA", IllusionaryObject)
DECOR(IllusionaryWallPhotoBObject, "obj_illusionary_wallPhotoB", IllusionaryObject)
DECOR(IllusionaryWallSockObject, "obj_illusionary_wallSock", IllusionaryObject)
DECOR(IllusionaryWallSocksObject, "obj_illusionary_wallSocks", IllusionaryObject)
DECOR(IllusionaryWineglassObject, "obj_illusionary_wineglass", IllusionaryObject)
DECOR(IllusionaryWoodObject, "obj_illusionary_wood", IllusionaryObject)

class IllusionaryTableItemObject : public IllusionaryObject {
  OBJECT(IllusionaryTableItemObject, "obj_illusionary_tableItem", IllusionaryObject)

  IllusionaryTableItemObject() { depth_offset = 8; }

  COLLISION("obj_cycler_tableLibrary", touch_table) { stand_on(*this, other); }
  COLLISION("obj_interact_tumba", touch_cabinet) { stand_on(*this, other); }
};

}  // namespace
