#include "runtime/draw.h"
#include "runtime/surface.h"
#include "world/props/cycler_object.h"
#include "world/props/decor/decor.h"

namespace {

NAMED_KIND(96, CyclerBigPlantAObject, "obj_cycler_bigPlantA", CyclerObject, shadow_bottom = true)
NAMED_KIND(97, CyclerBigPlantCObject, "obj_cycler_bigPlantC", CyclerObject)
KIND(CyclerBigPlantDObject, "obj_cycler_bigPlantD", CyclerObject, depth_offset = 4)
KIND(CyclerBushAObject, "obj_cycler_bushA", CyclerObject, depth_offset = 8, shadow_bottom = true)
KIND(CyclerBushBObject, "obj_cycler_bushB", CyclerObject, depth_offset = 10)
ANY_OF(CyclerBushRndObject, "obj_cycler_bushRnd", CyclerObject, "obj_cycler_bushA", "obj_cycler_bushB")
NAMED_KIND(73, CyclerChristmastreeSmallObject, "obj_cycler_christmastree_small", CyclerObject)
NAMED_KIND(39, CyclerGnomeObject, "obj_cycler_Gnome", CyclerObject)
NAMED_KIND(73, CyclerNightmareTreeObject, "obj_cycler_nightmareTree", CyclerObject)
KIND(CyclerRockSnowAObject, "obj_cycler_rockSnowA", CyclerObject, depth_offset = 6, shadow_bottom = true)
KIND(CyclerSnowTreeAObject, "obj_cycler_snowTreeA", CyclerObject)
KIND(CyclerSnowTreeBObject, "obj_cycler_snowTreeB", CyclerObject)
KIND(CyclerSnowTreeCObject, "obj_cycler_snowTreeC", CyclerObject)
KIND(CyclerSnowTreeDObject, "obj_cycler_snowTreeD", CyclerObject)
KIND(CyclerSnowTreeEObject, "obj_cycler_snowTreeE", CyclerObject)
ANY_OF(CyclerSnowTreeRndObject, "obj_cycler_snowTreeRnd", CyclerObject, "obj_cycler_snowTreeA", "obj_cycler_snowTreeB",
       "obj_cycler_snowTreeC", "obj_cycler_snowTreeD", "obj_cycler_snowTreeE")
KIND(CyclerTreeScaryAObject, "obj_cycler_treeScaryA", CyclerObject)
KIND(CyclerTreeScaryBObject, "obj_cycler_treeScaryB", CyclerObject)
KIND(CyclerTreeScaryCObject, "obj_cycler_treeScaryC", CyclerObject)
KIND(CyclerTreeScaryDObject, "obj_cycler_treeScaryD", CyclerObject)
ANY_OF(CyclerTreeScaryRndObject, "obj_cycler_treeScaryRnd", CyclerObject, "obj_cycler_treeScaryA",
       "obj_cycler_treeScaryB", "obj_cycler_treeScaryC", "obj_cycler_treeScaryD")
KIND(CyclerTreeWebAObject, "obj_cycler_treeWebA", CyclerObject)
KIND(CyclerTreeWebBObject, "obj_cycler_treeWebB", CyclerObject)
ANY_OF(CyclerTreeWebRndObject, "obj_cycler_treeWebRnd", CyclerObject, "obj_cycler_treeWebA", "obj_cycler_treeWebB")

// Most graves look alike. One in thirty-one doesn't.
class CyclerGraveObject : public CyclerObject {
  OBJECT(CyclerGraveObject, "obj_cycler_grave", CyclerObject)
  CURSOR_NAME(static_cast<int>(image_index) == the_odd_one ? 30 : 29)

  static constexpr int the_odd_one = 11;

  CyclerGraveObject() { shadow_bottom = true; }

  void created() override {
    image_index = chance::whole(0, 30) < 30 ? chance::whole(0, the_odd_one - 1) : the_odd_one;
    Super::created();
  }
};

struct Cluster {
  double x, y;
};
constexpr int clusters = 9;

// Where the leaves of each trunk hang.
constexpr Cluster crowns[][clusters] = {
    {{13, 15}, {22, 9}, {34, 6}, {47, 10}, {23, 15}, {38, 16}, {49, 17}, {27, 20}, {40, 21}},
    {{18, 12}, {25, 5}, {38, 5}, {45, 9}, {24, 14}, {31, 12}, {42, 13}, {28, 18}, {40, 17}},
    {{5, 5}, {18, 3}, {14, 10}, {27, 7}, {37, 5}, {54, 10}, {47, 16}, {58, 16}, {25, 15}},
    {{19, 10}, {26, 5}, {38, 7}, {19, 4}, {28, 13}, {42, 11}, {19, 17}, {34, 17}, {44, 26}},
};

// No two trees are alike: a trunk and nine clusters of leaves, painted once.
class CyclerTreeClassicObject : public CyclerObject {
  OBJECT(CyclerTreeClassicObject, "obj_cycler_tree_classic", CyclerObject)
  VARIABLE(int, tree_sprite, 0)  // the trunk
  VARIABLE(Sprite, leaves_sprite, "spr_leaves")

  void created() override {
    tree_sprite = chance::whole(0, 3);
    for (int& frame : leaves_) frame = chance::whole(0, 3);
    Super::created();
    shadow_sprite = "spr_shadow";  // of those whose place is their middle, not their foot
    flat_shadow_raised = 10;
  }
  void draw() override {
    if (!picture_.exists()) paint();
    picture_.draw(x - trunk_.x, y - trunk_.y);
  }
  void clean_up() override { picture_.free(); }

 private:
  void paint() {
    constexpr int side = 96;
    picture_ = Surface(side, side);
    const Surface::Target target(picture_);
    draw::clear(color::black, 0);
    draw::sprite("spr_tree", tree_sprite, trunk_.x, trunk_.y);
    for (int i = 0; i < clusters; ++i) {
      const Cluster& place = crowns[tree_sprite & 3][i];
      draw::sprite(leaves_sprite, leaves_[i], 20 + place.x, 20 + place.y);
    }
  }

  static constexpr Cluster trunk_{52, 68};
  int leaves_[clusters] = {};
  Surface picture_;
};

KIND(CyclerTreeClassicWinterObject, "obj_cycler_tree_classic_winter", CyclerTreeClassicObject,
      leaves_sprite = "spr_leaves_winter")

}  // namespace
