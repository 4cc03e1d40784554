#include "world/props/decor/decor.h"
#include "world/props/illusionary_object.h"

namespace {

NAMED_KIND(146, IllusionaryAerosolObject, "obj_illusionary_aerosol", IllusionaryObject)
KIND(IllusionaryBatsObject, "obj_illusionary_bats", IllusionaryObject, depth_offset = -16)
NAMED_KIND(136, IllusionaryBookAObject, "obj_illusionary_bookA", IllusionaryObject, depth_offset = 12)
KIND(IllusionaryBookBObject, "obj_illusionary_bookB", IllusionaryObject)
ANY_OF(IllusionaryBookRndObject, "obj_illusionary_bookRnd", IllusionaryObject, "obj_illusionary_bookA",
       "obj_illusionary_bookB")
NAMED_KIND(137, IllusionaryBooksAObject, "obj_illusionary_booksA", IllusionaryObject)
KIND(IllusionaryBooksBObject, "obj_illusionary_booksB", IllusionaryObject)
ANY_OF(IllusionaryBooksRndObject, "obj_illusionary_booksRnd", IllusionaryObject, "obj_illusionary_booksA",
       "obj_illusionary_booksB")
NAMED_KIND(156, IllusionaryBorshObject, "obj_illusionary_borsh", IllusionaryObject)
KIND(IllusionaryBushLittleAObject, "obj_illusionary_bushLittleA", IllusionaryObject)
KIND(IllusionaryBushLittleBObject, "obj_illusionary_bushLittleB", IllusionaryObject)
ANY_OF(IllusionaryBushLittleRndObject, "obj_illusionary_bushLittleRnd", IllusionaryObject,
       "obj_illusionary_bushLittleA", "obj_illusionary_bushLittleB")
NAMED_KIND(132, IllusionaryCanAObject, "obj_illusionary_canA", IllusionaryObject)
KIND(IllusionaryCanBObject, "obj_illusionary_canB", IllusionaryObject)
KIND(IllusionaryCanCObject, "obj_illusionary_canC", IllusionaryObject)
KIND(IllusionaryCanDObject, "obj_illusionary_canD", IllusionaryObject)
ANY_OF(IllusionaryCanRandObject, "obj_illusionary_canRand", IllusionaryObject, "obj_illusionary_canA",
       "obj_illusionary_canB", "obj_illusionary_canC", "obj_illusionary_canD")
NAMED_KIND(77, IllusionaryFlashlighObject, "obj_illusionary_flashligh", IllusionaryObject)
NAMED_KIND(79, IllusionaryFlyObject, "obj_illusionary_fly", IllusionaryObject, depth_offset = 64)
NAMED_KIND(154, IllusionaryForksObject, "obj_illusionary_forks", IllusionaryObject)
NAMED_KIND(143, IllusionaryHairBrushObject, "obj_illusionary_hairBrush", IllusionaryObject)
KIND(IllusionaryHangmanObject, "obj_illusionary_hangman", IllusionaryObject, depth_offset = -8)
NAMED_KIND(76, IllusionaryHitObject, "obj_illusionary_hit", IllusionaryObject)
NAMED_KIND(155, IllusionaryMeatObject, "obj_illusionary_meat", IllusionaryObject)
KIND(IllusionaryMonsterScorchObject, "obj_illusionary_monsterScorch", IllusionaryObject, depth_offset = 32)
NAMED_KIND(139, IllusionaryNoteObject, "obj_illusionary_note", IllusionaryObject)
NAMED_KIND(145, IllusionaryNotepadObject, "obj_illusionary_notepad", IllusionaryObject)
NAMED_KIND(138, IllusionaryPapersObject, "obj_illusionary_papers", IllusionaryObject)
NAMED_KIND(129, IllusionaryPillowAObject, "obj_illusionary_pillowA", IllusionaryObject)  // one can sit on it
KIND(IllusionaryPotionAObject, "obj_illusionary_potionA", IllusionaryObject)
KIND(IllusionaryPotionBObject, "obj_illusionary_potionB", IllusionaryObject)
ANY_OF(IllusionaryPotionRndObject, "obj_illusionary_potionRnd", IllusionaryObject, "obj_illusionary_potionA",
       "obj_illusionary_potionB")
NAMED_KIND(141, IllusionaryPurpleShtoraAObject, "obj_illusionary_purpleShtoraA", IllusionaryObject)
KIND(IllusionaryPurpleShtoraBObject, "obj_illusionary_purpleShtoraB", IllusionaryObject)
KIND(IllusionaryPurpleShtoraCObject, "obj_illusionary_purpleShtoraC", IllusionaryObject)
KIND(IllusionaryPurpleShtoraDObject, "obj_illusionary_purpleShtoraD", IllusionaryObject)
ANY_OF(IllusionaryPurpleShtoraRandObject, "obj_illusionary_purpleShtoraRand", IllusionaryObject,
       "obj_illusionary_purpleShtoraA", "obj_illusionary_purpleShtoraB", "obj_illusionary_purpleShtoraC",
       "obj_illusionary_purpleShtoraD")
NAMED_KIND(75, IllusionaryRunObject, "obj_illusionary_run", IllusionaryObject)
NAMED_KIND(157, IllusionarySalfetkasObject, "obj_illusionary_salfetkas", IllusionaryObject)
NAMED_KIND(158, IllusionarySaltObject, "obj_illusionary_salt", IllusionaryObject)
NAMED_KIND(140, IllusionaryScrollObject, "obj_illusionary_scroll", IllusionaryObject)
NAMED_KIND(78, IllusionaryShootObject, "obj_illusionary_shoot", IllusionaryObject)
NAMED_KIND(80, IllusionarySingObject, "obj_illusionary_sing", IllusionaryObject)
NAMED_KIND(142, IllusionarySleepersAObject, "obj_illusionary_sleepersA", IllusionaryObject)
KIND(IllusionarySmallLeavesAObject, "obj_illusionary_smallLeavesA", IllusionaryObject)
KIND(IllusionarySmallLeavesBObject, "obj_illusionary_smallLeavesB", IllusionaryObject)
ANY_OF(IllusionarySmallLeavesRndObject, "obj_illusionary_smallLeavesRnd", IllusionaryObject,
       "obj_illusionary_smallLeavesA", "obj_illusionary_smallLeavesB")
NAMED_KIND(123, IllusionaryTableCakeObject, "obj_illusionary_tableCake", IllusionaryObject)
NAMED_KIND(126, IllusionaryTablePaperObject, "obj_illusionary_tablePaper", IllusionaryObject)
NAMED_KIND(131, IllusionaryTablePhotoObject, "obj_illusionary_tablePhoto", IllusionaryObject)
NAMED_KIND(127, IllusionaryTablePlantAObject, "obj_illusionary_tablePlantA", IllusionaryObject)
NAMED_KIND(120, IllusionaryTablePlateObject, "obj_illusionary_tablePlate", IllusionaryObject)
NAMED_KIND(125, IllusionaryTablePlateSoupObject, "obj_illusionary_tablePlateSoup", IllusionaryObject)
NAMED_KIND(122, IllusionaryTableSoupObject, "obj_illusionary_tableSoup", IllusionaryObject)
NAMED_KIND(124, IllusionaryTableTangerinesObject, "obj_illusionary_tableTangerines", IllusionaryObject)
NAMED_KIND(128, IllusionaryTableVaseObject, "obj_illusionary_tableVase", IllusionaryObject)
NAMED_KIND(121, IllusionaryTableVodkaObject, "obj_illusionary_tableVodka", IllusionaryObject)
NAMED_KIND(151, IllusionaryTeaCupObject, "obj_illusionary_teaCup", IllusionaryObject)
NAMED_KIND(144, IllusionaryTowelObject, "obj_illusionary_towel", IllusionaryObject)
NAMED_KIND(91, IllusionaryTrashObject, "obj_illusionary_trash", IllusionaryObject)
NAMED_KIND(130, IllusionaryTwoPlantsObject, "obj_illusionary_twoPlants", IllusionaryObject, depth_offset = 11)
NAMED_KIND(148, IllusionaryWallCorkboardObject, "obj_illusionary_wallCorkboard", IllusionaryObject)
NAMED_KIND(106, IllusionaryWallHangerObject, "obj_illusionary_wallHanger", IllusionaryObject)
NAMED_KIND(147, IllusionaryWallMirrorObject, "obj_illusionary_wallMirror", IllusionaryObject)
NAMED_KIND(149, IllusionaryWallPhotoAObject, "obj_illusionary_wallPhotoA", IllusionaryObject)
NAMED_KIND(131, IllusionaryWallPhotoBObject, "obj_illusionary_wallPhotoB", IllusionaryObject)
NAMED_KIND(153, IllusionaryWallSockObject, "obj_illusionary_wallSock", IllusionaryObject)
NAMED_KIND(152, IllusionaryWallSocksObject, "obj_illusionary_wallSocks", IllusionaryObject)
NAMED_KIND(48, IllusionaryWineglassObject, "obj_illusionary_wineglass", IllusionaryObject)
NAMED_KIND(150, IllusionaryWoodObject, "obj_illusionary_wood", IllusionaryObject)

class IllusionaryTableItemObject : public IllusionaryObject {
  OBJECT(IllusionaryTableItemObject, "obj_illusionary_tableItem", IllusionaryObject)

  IllusionaryTableItemObject() { depth_offset = 8; }

  COLLISION("obj_cycler_tableLibrary", touch_table) { stand_on(*this, other); }
  COLLISION("obj_interact_tumba", touch_cabinet) { stand_on(*this, other); }
};

}  // namespace
