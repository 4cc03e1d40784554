#include "world/props/cycler_object.h"
#include "world/props/decor/decor.h"

namespace {

DECOR(CyclerBed1Object, "obj_cycler_bed1", CyclerObject)
DECOR(CyclerBigVaseObject, "obj_cycler_bigVase", CyclerObject)
DECOR(CyclerBoxAObject, "obj_cycler_boxA", CyclerObject, depth_offset = 8)
DECOR(CyclerBoxBObject, "obj_cycler_boxB", CyclerObject)
DECOR(CyclerBoxCObject, "obj_cycler_boxC", CyclerObject)
DECOR(CyclerBoxDObject, "obj_cycler_boxD", CyclerObject)
DECOR(CyclerBoxEObject, "obj_cycler_boxE", CyclerObject)
ANY_OF(CyclerBoxRndObject, "obj_cycler_boxRnd", CyclerObject, "obj_cycler_boxA", "obj_cycler_boxB", "obj_cycler_boxC",
       "obj_cycler_boxD", "obj_cycler_boxE")
DECOR(CyclerBucketWaterHellObject, "obj_cycler_bucketWaterHell", CyclerObject)
DECOR(CyclerBucketWaterObject, "obj_cycler_bucketWater", CyclerObject)
DECOR(CyclerCageCorpseObject, "obj_cycler_cageCorpse", CyclerObject)
DECOR(CyclerClaudiaSeatObject, "obj_cycler_claudiaSeat", CyclerObject)
DECOR(CyclerDeevanObject, "obj_cycler_Deevan", CyclerObject)
DECOR(CyclerDiningChairBObject, "obj_cycler_diningChairB", CyclerObject)
DECOR(CyclerDismasSeatObject, "obj_cycler_dismasSeat", CyclerObject)
DECOR(CyclerDrovaObject, "obj_cycler_drova", CyclerObject)
DECOR(CyclerGazetaBigObject, "obj_cycler_gazetaBig", CyclerObject)
DECOR(CyclerGestasSeatObject, "obj_cycler_gestasSeat", CyclerObject)
DECOR(CyclerGiftAObject, "obj_cycler_giftA", CyclerObject)
DECOR(CyclerGiftBObject, "obj_cycler_giftB", CyclerObject, depth_offset = 2)
DECOR(CyclerGiftsAObject, "obj_cycler_giftsA", CyclerObject)
DECOR(CyclerGuestroomTumbaObject, "obj_cycler_guestroomTumba", CyclerObject)
DECOR(CyclerHangerObject, "obj_cycler_hanger", CyclerObject)
DECOR(CyclerKitchenWallTumbaAObject, "obj_cycler_kitchenWallTumbaA", CyclerObject)
DECOR(CyclerKochergaObject, "obj_cycler_kocherga", CyclerObject)
DECOR(CyclerKorzeenaObject, "obj_cycler_korzeena", CyclerObject)
DECOR(CyclerLavkaFObject, "obj_cycler_lavkaF", CyclerObject)
DECOR(CyclerLavkaLObject, "obj_cycler_lavkaL", CyclerObject, depth_offset = 16)
DECOR(CyclerMansionFenceMObject, "obj_cycler_mansionFenceM", CyclerObject, depth_offset = 8, shadow_enable = false)
DECOR(CyclerMansionFenceSObject, "obj_cycler_mansionFenceS", CyclerObject, depth_offset = 34)
DECOR(CyclerMansionTaburetObject, "obj_cycler_mansionTaburet", CyclerObject)
DECOR(CyclerMetlaObject, "obj_cycler_metla", CyclerObject)
DECOR(CyclerOrganizerAObject, "obj_cycler_organizerA", CyclerObject)
DECOR(CyclerOrganizerBigObject, "obj_cycler_organizerBig", CyclerObject)
DECOR(CyclerPianoChairObject, "obj_cycler_pianoChair", CyclerObject)
DECOR(CyclerPianoObject, "obj_cycler_piano", CyclerObject, depth_offset = 16)
DECOR(CyclerPillowChairAObject, "obj_cycler_pillowChairA", CyclerObject)
DECOR(CyclerPravdaObject, "obj_cycler_pravda", CyclerObject)
DECOR(CyclerRedChairRObject, "obj_cycler_redChairR", CyclerObject)
DECOR(CyclerSideboardObject, "obj_cycler_sideboard", CyclerObject)
DECOR(CyclerStolenBagsObject, "obj_cycler_stolenBags", CyclerObject)
DECOR(CyclerSushilkaObject, "obj_cycler_sushilka", CyclerObject)
DECOR(CyclerTableJournalObject, "obj_cycler_tableJournal", CyclerObject)
DECOR(CyclerTableLibraryObject, "obj_cycler_tableLibrary", CyclerObject)
DECOR(CyclerTrashAObject, "obj_cycler_trashA", CyclerObject)
DECOR(CyclerTrashCanObject, "obj_cycler_trashCan", CyclerObject)
DECOR(CyclerTumbaSideObject, "obj_cycler_tumbaSide", CyclerObject)

// Shelves hold other books each time.
class CyclerMansionBooksObject : public CyclerObject {
  OBJECT(CyclerMansionBooksObject, "obj_cycler_mansionBooks", CyclerObject)

  void created() override {
    image_index = chance::whole(0, 5);
    Super::created();
  }
};

// Jars stand on whatever is near.
class CyclerBankaAObject : public CyclerObject {
  OBJECT(CyclerBankaAObject, "obj_cycler_bankaA", CyclerObject)

  CyclerBankaAObject() { shadow_bottom = true; }

  COLLISION("obj_interact_tableMap", touch_furniture) { stand_on(*this, other); }
  COLLISION("obj_cycler_tableLibrary", touch_table) { stand_on(*this, other); }
  COLLISION("obj_interact_tumba", touch_cabinet) { stand_on(*this, other); }
  COLLISION("obj_interact_minitumba", touch_small_cabinet) { stand_on(*this, other); }
};

}  // namespace
