#include "core/cursor_name.h"
#include "world/props/cycler_object.h"
#include "world/props/decor/decor.h"
#include "world/props/interact_object.h"

namespace {

NAMED_KIND(56, CyclerBed1Object, "obj_cycler_bed1", CyclerObject)
NAMED_KIND(95, CyclerBigVaseObject, "obj_cycler_bigVase", CyclerObject)
NAMED_KIND(94, CyclerBoxAObject, "obj_cycler_boxA", CyclerObject, depth_offset = 8)
KIND(CyclerBoxBObject, "obj_cycler_boxB", CyclerObject)
KIND(CyclerBoxCObject, "obj_cycler_boxC", CyclerObject)
KIND(CyclerBoxDObject, "obj_cycler_boxD", CyclerObject)
KIND(CyclerBoxEObject, "obj_cycler_boxE", CyclerObject)
ANY_OF(CyclerBoxRndObject, "obj_cycler_boxRnd", CyclerObject, "obj_cycler_boxA", "obj_cycler_boxB", "obj_cycler_boxC",
       "obj_cycler_boxD", "obj_cycler_boxE")
NAMED_KIND(111, CyclerBucketWaterHellObject, "obj_cycler_bucketWaterHell", CyclerObject)
NAMED_KIND(110, CyclerBucketWaterObject, "obj_cycler_bucketWater", CyclerObject)
NAMED_KIND(74, CyclerCageCorpseObject, "obj_cycler_cageCorpse", CyclerObject)
NAMED_KIND(27, CyclerClaudiaSeatObject, "obj_cycler_claudiaSeat", CyclerObject)
NAMED_KIND(98, CyclerDeevanObject, "obj_cycler_Deevan", CyclerObject)
KIND(CyclerDiningChairBObject, "obj_cycler_diningChairB", CyclerObject)
NAMED_KIND(54, CyclerDiningChairFObject, "obj_cycler_diningChairF", CyclerObject)  // one can sit on it
NAMED_KIND(25, CyclerDismasSeatObject, "obj_cycler_dismasSeat", CyclerObject)
NAMED_KIND(115, CyclerDrovaObject, "obj_cycler_drova", CyclerObject)
NAMED_KIND(109, CyclerGazetaBigObject, "obj_cycler_gazetaBig", CyclerObject)
NAMED_KIND(26, CyclerGestasSeatObject, "obj_cycler_gestasSeat", CyclerObject)
NAMED_KIND(92, CyclerGiftAObject, "obj_cycler_giftA", CyclerObject)
KIND(CyclerGiftBObject, "obj_cycler_giftB", CyclerObject, depth_offset = 2)
NAMED_KIND(93, CyclerGiftsAObject, "obj_cycler_giftsA", CyclerObject)
NAMED_KIND(100, CyclerGuestroomTumbaObject, "obj_cycler_guestroomTumba", CyclerObject)
NAMED_KIND(106, CyclerHangerObject, "obj_cycler_hanger", CyclerObject)
NAMED_KIND(118, CyclerKitchenWallTumbaAObject, "obj_cycler_kitchenWallTumbaA", CyclerObject)
NAMED_KIND(116, CyclerKochergaObject, "obj_cycler_kocherga", CyclerObject)
NAMED_KIND(113, CyclerKorzeenaObject, "obj_cycler_korzeena", CyclerObject)
NAMED_KIND(72, CyclerLavkaFObject, "obj_cycler_lavkaF", CyclerObject)
KIND(CyclerLavkaLObject, "obj_cycler_lavkaL", CyclerObject, depth_offset = 16)
KIND(CyclerMansionFenceMObject, "obj_cycler_mansionFenceM", CyclerObject, depth_offset = 8, shadow_enable = false)
KIND(CyclerMansionFenceSObject, "obj_cycler_mansionFenceS", CyclerObject, depth_offset = 34)
NAMED_KIND(104, CyclerMansionTaburetObject, "obj_cycler_mansionTaburet", CyclerObject)
NAMED_KIND(107, CyclerMetlaObject, "obj_cycler_metla", CyclerObject)
NAMED_KIND(114, CyclerOrganizerAObject, "obj_cycler_organizerA", CyclerObject)
NAMED_KIND(114, CyclerOrganizerBigObject, "obj_cycler_organizerBig", CyclerObject)
NAMED_KIND(104, CyclerPianoChairObject, "obj_cycler_pianoChair", CyclerObject)
NAMED_KIND(103, CyclerPianoObject, "obj_cycler_piano", CyclerObject, depth_offset = 16)
NAMED_KIND(102, CyclerPillowChairAObject, "obj_cycler_pillowChairA", CyclerObject)
NAMED_KIND(105, CyclerPravdaObject, "obj_cycler_pravda", CyclerObject)
NAMED_KIND(101, CyclerRedChairRObject, "obj_cycler_redChairR", CyclerObject)
NAMED_KIND(117, CyclerSideboardObject, "obj_cycler_sideboard", CyclerObject)
NAMED_KIND(119, CyclerStolenBagsObject, "obj_cycler_stolenBags", CyclerObject)
NAMED_KIND(112, CyclerSushilkaObject, "obj_cycler_sushilka", CyclerObject)
NAMED_KIND(53, CyclerTableJournalObject, "obj_cycler_tableJournal", CyclerObject)
NAMED_KIND(81, CyclerTableLibraryObject, "obj_cycler_tableLibrary", CyclerObject)
NAMED_KIND(91, CyclerTrashAObject, "obj_cycler_trashA", CyclerObject)
NAMED_KIND(90, CyclerTrashCanObject, "obj_cycler_trashCan", CyclerObject)
NAMED_KIND(42, CyclerTumbaSideObject, "obj_cycler_tumbaSide", CyclerObject)
KIND(InteractMinitumbaObject, "obj_interact_minitumba", InteractObject)

// Shelves hold other books each time.
class CyclerMansionBooksObject : public CyclerObject {
  OBJECT(CyclerMansionBooksObject, "obj_cycler_mansionBooks", CyclerObject)
  CURSOR_NAME(60)

  void created() override {
    image_index = chance::whole(0, 5);
    Super::created();
  }
};

// Jars stand on whatever is near.
class CyclerBankaAObject : public CyclerObject {
  OBJECT(CyclerBankaAObject, "obj_cycler_bankaA", CyclerObject)
  CURSOR_NAME(108)

  CyclerBankaAObject() { shadow_bottom = true; }

  COLLISION("obj_interact_tableMap", touch_furniture) { stand_on(*this, other); }
  COLLISION("obj_cycler_tableLibrary", touch_table) { stand_on(*this, other); }
  COLLISION("obj_interact_tumba", touch_cabinet) { stand_on(*this, other); }
  COLLISION("obj_interact_minitumba", touch_small_cabinet) { stand_on(*this, other); }
};

}  // namespace
