/*
 * Works out the wall that goes under a piece of furniture. `wall_under` takes the measures from
 * `body_of`, which looks in a table of special cases and then goes by how the type's name begins.
 * The wall is placed in one of two ways: centred on the thing's own point if the body has a foot,
 * or along the lower edge of its picture otherwise. Without a body or a picture there is no wall.
 */
#include "furniture_bodies.h"

#include <map>

namespace {

// Trees, stones and posts: slim, so that nobody gets caught on them in passing.
constexpr Body foot(int width, int depth, bool tall = true) { return {.depth = depth, .tall = tall, .foot = width}; }

}  // namespace

// `Body{...}` lists depth, tall, narrower and foot in that order, so `Body{5, false, 5}` is 5
// deep, low, and 5 narrower than the picture on each side. `foot(18, 10)` is a tall body 18 wide
// and 10 deep, whose `narrower` goes unused. `std::nullopt` says outright that a type has no body.
// That differs from leaving the type out, which hands it to the rule on names at the end.
std::optional<Body> body_of(const std::string& type) {
  static const std::map<std::string, std::optional<Body>> special{
      {"obj_cycler_bed1", Body{34}},
      {"obj_cycler_tableLibrary", Body{18}},
      {"obj_cycler_piano", Body{20}},
      {"obj_cycler_Deevan", Body{14}},
      {"obj_cycler_lavkaL", Body{30}},
      {"obj_cycler_mansionBooks", Body{10, true}},
      {"obj_cycler_organizerBig", Body{10, true}},
      {"obj_cycler_sideboard", Body{10, true}},
      {"obj_interact_fridge", Body{}},
      {"obj_interact_pillar", foot(18, 10)},
      {"obj_interact_fireplace", Body{8}},
      {"obj_interact_graveyardLight", Body{5, false, 5}},
      {"obj_interact_factoryLamp", Body{5, false, 5}},
      {"obj_interact_abelLamp", Body{5, false, 6}},
      {"obj_interact_torchMansionBig", Body{6, false, 4}},
      {"obj_interact_torchMetal", Body{6, false, 4}},
      {"obj_interact_demonicTorch", Body{6, false, 4}},
      {"obj_interact_explosives", Body{8, false, 4}},
      {"obj_cycler_boxA", Body{7, false, 3}},
      {"obj_cycler_boxB", Body{7, false, 3}},
      {"obj_cycler_boxC", Body{7, false, 3}},
      {"obj_cycler_boxD", Body{7, false, 3}},
      {"obj_cycler_boxE", Body{7, false, 3}},
      {"obj_cycler_boxRnd", Body{7, false, 3}},
      {"obj_cycler_altar", Body{16}},
      {"obj_cycler_bell", Body{12}},
      {"obj_cycler_boiler", Body{24, true}},
      {"obj_cycler_liftCage", std::nullopt},
      {"obj_cycler_lockers", Body{10, true}},
      {"obj_cycler_minePost", foot(10, 6)},
      {"obj_cycler_organ", Body{68}},  // up to the wall
      {"obj_claudia", foot(12, 6, false)},
      {"obj_dismas", foot(12, 6, false)},
      {"obj_gestas", foot(12, 6, false)},
      {"obj_cycler_tank", Body{40, true, 4}},
      {"obj_cycler_turbine", Body{24}},
      {"obj_cycler_treeScaryA", foot(12, 6)},
      {"obj_cycler_treeScaryB", foot(12, 6)},
      {"obj_cycler_treeScaryC", foot(12, 6)},
      {"obj_cycler_treeScaryD", foot(12, 6)},
      {"obj_cycler_tree_classic", foot(12, 6)},
      {"obj_cycler_treeWebA", foot(12, 6)},
      {"obj_cycler_treeWebB", foot(12, 6)},
      {"obj_cycler_treeScaryRnd", std::nullopt},
      {"obj_cycler_snowTreeA", foot(12, 6)},
      {"obj_cycler_snowTreeB", foot(12, 6)},
      {"obj_cycler_snowTreeC", foot(14, 6)},
      {"obj_cycler_snowTreeD", foot(14, 6)},
      {"obj_cycler_snowTreeE", foot(16, 8)},
      {"obj_cycler_christmastree_big", foot(20, 10)},
      {"obj_cycler_christmastree_small", foot(10, 6, false)},
      {"obj_cycler_tree_classic_winter", foot(12, 6)},
      {"obj_cycler_treeWebRnd", foot(12, 6)},
      {"obj_cycler_snowTreeRnd", foot(14, 6)},
      {"obj_cycler_nightmareTree", foot(16, 8)},
      {"obj_cycler_rockSnowA", foot(16, 8, false)},
      {"obj_cycler_tombstone", foot(20, 6, false)},
      {"obj_cycler_grave", foot(14, 6, false)},
      {"obj_cycler_bigPlantA", foot(10, 6, false)},
      {"obj_cycler_bigPlantC", foot(10, 6, false)},
      {"obj_cycler_bigPlantD", foot(10, 6, false)},
      {"obj_cycler_bigVase", foot(10, 6, false)},
      {"obj_interact_crystalBlue", foot(14, 6, false)},
      {"obj_interact_crystalPurple", foot(14, 6, false)},
      {"obj_cycler_diningChairF", foot(8, 6, false)},
      {"obj_cycler_diningChairB", foot(8, 6, false)},
      {"obj_cycler_pianoChair", foot(8, 6, false)},
      {"obj_cycler_pillowChairA", foot(10, 6, false)},
      {"obj_cycler_mansionTaburet", foot(8, 6, false)},
      {"obj_cycler_trashCan", foot(8, 6, false)},
      {"obj_cycler_Gnome", foot(6, 4, false)},
      {"obj_cycler_korzeena", foot(10, 6, false)},
      {"obj_cycler_stolenBags", foot(22, 8, false)},
      {"obj_cycler_drova", foot(18, 8, false)},
      {"obj_cycler_sushilka", foot(22, 5, false)},
      {"obj_cycler_hanger", foot(8, 5, false)},
      {"obj_cycler_bushA", std::nullopt},
      {"obj_cycler_bushB", std::nullopt},
      {"obj_cycler_bushRnd", std::nullopt},
      {"obj_cycler_kitchenWallTumbaA", std::nullopt},
      {"obj_cycler_pentaHell", std::nullopt},
      {"obj_cycler_pentaSafe", std::nullopt},
      {"obj_cycler_fishDead", std::nullopt},
      {"obj_cycler_gazetaBig", std::nullopt},
      {"obj_cycler_metla", std::nullopt},
      {"obj_cycler_kocherga", std::nullopt},
      {"obj_cycler_bankaA", std::nullopt},
      {"obj_interact_tableTorch", std::nullopt},
      {"obj_interact_frog", std::nullopt},
      {"obj_interact_hangedClaudia", std::nullopt},
      {"obj_interact_wood", std::nullopt},  // these bring walls of their own
      {"obj_interact_steamWall", std::nullopt},
      {"obj_interact_mansionWindowBig", std::nullopt},
  };
  // This has to come before the rule on names. Otherwise "obj_cycler_bushA", listed with none,
  // would get the usual body, and "obj_claudia", which has neither prefix, would lose its own.
  if (const auto known = special.find(type); known != special.end()) return known->second;
  const bool stands = type.starts_with("obj_cycler_") || type.starts_with("obj_interact_");
  // An unlisted type with one of the two prefixes gets the defaults: 10 deep, low, and 2 narrower
  // on each side.
  return stands ? std::optional<Body>(Body{}) : std::nullopt;
}

std::optional<Thing> wall_under(const Thing& thing, const Manifest& manifest) {
  const std::optional<Body> body = body_of(thing.type);
  // A foot takes no measures from the picture, yet a thing without one gets no wall either.
  if (!body || picture_of(thing, manifest).empty()) return std::nullopt;
  const Picture& look = manifest.picture(picture_of(thing, manifest));
  // Being tall changes the type of the wall, not its size.
  Thing wall{body->tall ? "obj_cyclerwall_solid" : "obj_cyclerwall"};
  if (body->foot > 0) {
    // The wall ends at the thing's y and is centred on its x: a foot of 10 by 6 at 100, 50 covers
    // x from 95 to 105 and y from 44 to 50. Dividing by 2.0 keeps the half of an odd width.
    wall.x = thing.x - body->foot / 2.0;
    wall.y = thing.y - body->depth;
    wall.width = body->foot;
    wall.height = body->depth;
    return wall;
  }
  // Subtracting the origin gives the picture's upper left corner. Take a picture of 20 by 40 with
  // its origin at 10, 38, placed at 100, 200, and a body 6 deep and 4 narrower: the wall starts at
  // 94, 196 and measures 12 by 6, so that it ends at 202, the picture's lower edge.
  wall.x = thing.x - look.origin_x + body->narrower;
  wall.y = thing.y - look.origin_y + look.height - body->depth;
  // Taken off twice, once for each side, so a picture has to be wider than twice `narrower` for
  // some wall to be left.
  wall.width = look.width - 2 * body->narrower;
  wall.height = body->depth;
  return wall;
}
