#include "ui/inspected_things.h"

#include <unordered_map>

#include "enemies/corpse_object.h"
#include "level/globals_level.h"
#include "runtime/instances.h"

// Names by type; one that isn't listed takes after its parent. Things of name 0 tell theirs by `e_inspector`.

namespace {

struct NamedType {
  const char* type;
  int id;
};
constexpr NamedType named_types[] = {
    {"ent_breakable", 0}, {"ent_interact", 0}, {"ent_rotating", 0}, {"obj_item", 0}, {"obj_monster_wandering", 14},
    {"obj_monster_howling", 15}, {"obj_monster_horror", 16}, {"obj_monster_impendent", 17},
    {"obj_monster_nightmare", 18}, {"obj_monster_exhausted", 19}, {"obj_monster_lost", 20},
    {"obj_monster_phantom", 21}, {"obj_monster_lantern", 22}, {"obj_abel", 24}, {"obj_cycler_abelSeat", 24},
    {"obj_abel_dance", 24}, {"obj_dismas", 25}, {"obj_interact_cursedDismas", 25}, {"obj_interact_chainDismas", 25},
    {"obj_cycler_dismasSeat", 25}, {"obj_gestas", 26}, {"obj_interact_cursedGestas", 26},
    {"obj_interact_chainGestas", 26}, {"obj_cycler_gestasSeat", 26}, {"obj_claudia", 27},
    {"obj_interact_cursedClaudia", 27}, {"obj_interact_hangedClaudia", 27}, {"obj_cycler_claudiaSeat", 27},
    {"obj_sigil", 28}, {"obj_personal_heart", 32}, {"obj_mass", 34}, {"obj_cycler_Gnome", 39},
    {"obj_interact_mansionWindowBig", 40}, {"obj_window", 40}, {"ent_window", 40}, {"obj_interact_wood", 41},
    {"obj_interact_tumba", 42}, {"obj_cycler_tumbaSide", 42}, {"obj_interact_tableTorch", 43},
    {"obj_interact_toilet", 44}, {"obj_interact_toiletCursed", 44}, {"obj_interact_washbasin", 45},
    {"obj_interact_washCursed", 45}, {"obj_interact_medtumba", 46}, {"obj_illusionary_winebottle", 47},
    {"obj_illusionary_wineglass", 48}, {"obj_interact_torchMansionBig", 50}, {"obj_illusionary_torchBigF", 50},
    {"obj_interact_plita", 51}, {"obj_interact_kitchenTumba1", 52}, {"obj_cycler_tableJournal", 53},
    {"obj_cycler_diningChairF", 54}, {"obj_interact_abelLamp", 55}, {"obj_illusionary_lampWhiteF", 55},
    {"obj_cycler_bed1", 56}, {"obj_interact_tableMap", 57}, {"obj_interact_fireplace", 58},
    {"obj_interact_fridge", 59}, {"obj_cycler_mansionBooks", 60}, {"obj_monster_wraith", 63},
    {"obj_monster_flyingwraith", 64}, {"obj_interact_indust1", 65}, {"obj_interact_indust5", 66},
    {"obj_interact_indust6", 66}, {"obj_interact_indust7", 67}, {"obj_interact_indust8", 67},
    {"obj_interact_indust9", 67}, {"obj_interact_indust10", 67}, {"obj_interact_crystalBlue", 68},
    {"obj_interact_graveyardLight", 69}, {"obj_cycler_pentaSafe", 70}, {"obj_cycler_pentaHell", 71},
    {"obj_cycler_lavkaF", 72}, {"obj_cycler_christmastree_big", 73}, {"obj_cycler_christmastree_small", 73},
    {"obj_cycler_nightmareTree", 73}, {"obj_interact_corpsePike", 74}, {"obj_interact_chainCorpse1", 74},
    {"obj_cycler_cageCorpse", 74}, {"obj_illusionary_run", 75}, {"obj_illusionary_hit", 76},
    {"obj_illusionary_flashligh", 77}, {"obj_illusionary_shoot", 78}, {"obj_illusionary_fly", 79},
    {"obj_illusionary_sing", 80}, {"obj_cycler_tableLibrary", 81}, {"obj_monster_nightmarish", 86},
    {"obj_interact_frog", 88}, {"obj_interact_fishSuperMansion", 89}, {"obj_cycler_fishDead", 89},
    {"obj_cycler_trashCan", 90}, {"obj_cycler_trashA", 91}, {"obj_illusionary_trash", 91}, {"obj_cycler_giftA", 92},
    {"obj_event_gift", 92}, {"obj_cycler_giftsA", 93}, {"obj_cycler_boxA", 94}, {"obj_cycler_bigVase", 95},
    {"obj_cycler_bigPlantA", 96}, {"obj_cycler_bigPlantC", 97}, {"obj_cycler_Deevan", 98},
    {"obj_cycler_guestroomTumba", 100}, {"obj_cycler_redChairR", 101}, {"obj_cycler_pillowChairA", 102},
    {"obj_cycler_piano", 103}, {"obj_cycler_pianoChair", 104}, {"obj_cycler_mansionTaburet", 104},
    {"obj_cycler_pravda", 105}, {"obj_cycler_hanger", 106}, {"obj_illusionary_wallHanger", 106},
    {"obj_cycler_metla", 107}, {"obj_cycler_bankaA", 108}, {"obj_cycler_gazetaBig", 109},
    {"obj_cycler_bucketWater", 110}, {"obj_cycler_bucketWaterHell", 111}, {"obj_cycler_sushilka", 112},
    {"obj_cycler_korzeena", 113}, {"obj_cycler_organizerBig", 114}, {"obj_cycler_organizerA", 114},
    {"obj_cycler_drova", 115}, {"obj_cycler_kocherga", 116}, {"obj_cycler_sideboard", 117},
    {"obj_cycler_kitchenWallTumbaA", 118}, {"obj_cycler_stolenBags", 119}, {"obj_illusionary_tablePlate", 120},
    {"obj_illusionary_tableVodka", 121}, {"obj_illusionary_tableSoup", 122}, {"obj_illusionary_tableCake", 123},
    {"obj_illusionary_tableTangerines", 124}, {"obj_illusionary_tablePlateSoup", 125},
    {"obj_illusionary_tablePaper", 126}, {"obj_illusionary_tablePlantA", 127}, {"obj_illusionary_tableVase", 128},
    {"obj_illusionary_pillowA", 129}, {"obj_illusionary_twoPlants", 130}, {"obj_illusionary_tablePhoto", 131},
    {"obj_illusionary_wallPhotoB", 131}, {"obj_illusionary_canA", 132}, {"obj_illusionary_littleCandle", 133},
    {"obj_illusionary_candle", 134}, {"obj_illusionary_doubleCandle", 135}, {"obj_illusionary_bookA", 136},
    {"obj_illusionary_booksA", 137}, {"obj_illusionary_papers", 138}, {"obj_illusionary_note", 139},
    {"obj_illusionary_scroll", 140}, {"obj_illusionary_purpleShtoraA", 141}, {"obj_illusionary_sleepersA", 142},
    {"obj_illusionary_hairBrush", 143}, {"obj_illusionary_towel", 144}, {"obj_illusionary_notepad", 145},
    {"obj_illusionary_aerosol", 146}, {"obj_illusionary_wallMirror", 147}, {"obj_illusionary_wallCorkboard", 148},
    {"obj_illusionary_wallPhotoA", 149}, {"obj_illusionary_wood", 150}, {"obj_illusionary_teaCup", 151},
    {"obj_illusionary_wallSocks", 152}, {"obj_illusionary_wallSock", 153}, {"obj_illusionary_forks", 154},
    {"obj_illusionary_meat", 155}, {"obj_illusionary_borsh", 156}, {"obj_illusionary_salfetkas", 157},
    {"obj_illusionary_salt", 158}, {"ent_button", 160}, {"ent_portal", 161}, {"obj_portalIn", 161},
    {"ent_switch", 162}, {"obj_illusionary_devilbox", 164}, {"obj_key", 165}, {"obj_arcadeVoid", 171},
};

// Names that change with the thing.
struct ChangingName {
  const char* type;
  std::optional<int> (*id)(const Instance& thing);
};

constexpr int soul = 23;

constexpr ChangingName changing_names[] = {
    {"ent_decor",
     [](const Instance& decor) { return decor.get("e_activated").truth() ? std::optional(0) : std::nullopt; }},
    {"ent_door",
     [](const Instance& door) -> std::optional<int> {
       switch (door.get("e_door_key").whole()) {
         case 1: return 10;   // steel
         case 2: return 11;   // brass
         case 3: return 12;   // copper
         case 4: return 166;  // a map's own key
         default: return 31;
       }
     }},
    {"obj_soul", [](const Instance&) { return global::sorcery_progress ? std::optional(soul) : std::nullopt; }},
    {"obj_corpse",
     [](const Instance& corpse) {
       return static_cast<const CorpseObject&>(corpse).soul_term ? std::optional(soul) : std::nullopt;
     }},
    {"obj_cycler_grave",
     [](const Instance& grave) -> std::optional<int> {
       constexpr int memorial_frame = 11, memorial = 30, tombstone = 29;
       return static_cast<int>(grave.image_index) == memorial_frame ? memorial : tombstone;
     }},
};

}  // namespace

std::optional<int> inspector_id(const Instance& thing) {
  static const auto ids = [] {
    std::unordered_map<const ObjectType*, int> ids;
    for (const auto& [name, id] : named_types)
      if (const ObjectType* type = ObjectType::named(name)) ids[type] = id;
    return ids;
  }();
  static const auto changing_ids = [] {
    std::unordered_map<const ObjectType*, const ChangingName*> ids;
    for (const ChangingName& name : changing_names)
      if (const ObjectType* type = ObjectType::named(name.type)) ids[type] = &name;
    return ids;
  }();
  for (const ObjectType* type = &thing.object_type(); type; type = type->parent()) {
    if (const auto found = ids.find(type); found != ids.end()) return found->second;
    if (const auto found = changing_ids.find(type); found != changing_ids.end()) return found->second->id(thing);
  }
  return std::nullopt;
}
