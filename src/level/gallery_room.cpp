#include <algorithm>
#include <string_view>
#include <vector>

#include "console/globals_cheats.h"
#include "enemies/enemy_base_object.h"
#include "level/gallery_sign_object.h"
#include "level/level_start.h"
#include "runtime/instances.h"
#include "runtime/room.h"
#include "runtime/sprites.h"

// The gallery: one of everything that can be placed in a level, family by family. What is missing, misplaced or ugly
// shows at a glance, and a new type hangs here without anybody's doing.

namespace {

constexpr double left = 32, top = 96, gap = 12;

struct Family {
  std::string_view title;
  std::vector<std::string_view> roots, without;  // types with all that descend from them
};

const Family families[] = {
    {"Finds", {"obj_pickable"}, {}},
    {"Monsters and people",
     {"obj_enemy_base", "obj_monster_snowman", "obj_monster_lantern", "obj_monster_spawn_claudia", "obj_mass"}, {}},
    {"Furniture and garden", {"obj_cycler"}, {"obj_interact", "obj_portalIn", "obj_portalOut"}},
    {"Props that react", {"obj_interact"}, {}},
    {"Small things", {"obj_illusionary"}, {"obj_illusionary_error"}},
    {"Doors, windows and ways", {"obj_doors", "obj_door_locked", "obj_window", "obj_portalIn", "obj_portalOut"}, {}},
    {"Machines", {"obj_gear", "obj_propeller_01", "obj_conveyor_roller"}, {}},
    {"The steam engine", {"obj_piston_04"}, {}},  // far wider than its wheel
    {"Lights", {"obj_dev_lamps"}, {}},
    {"Signs and zones",
     {"obj_sigil", "obj_event_gift", "obj_trigger_autosave", "obj_legacy_trigger", "obj_checkbox",
      "obj_map_pointer_zone", "obj_dev_materials"}, {}},
    {"Map entities", {"obj_entity"}, {"ent_forceload_area"}},
};

bool belongs(const ObjectType& type, const std::vector<std::string_view>& roots) {
  return std::ranges::any_of(roots, [&](std::string_view name) {
    const ObjectType* root = ObjectType::named(name);
    return root && type.is(*root);
  });
}

// Rows of things on one ground line each, as wide as the room.
class Wall {
 public:
  void begin(std::string_view title) {
    end_row();
    create<GallerySignObject>(left, y_, 50).text = title;
    y_ += 20;
  }

  void hang(const ObjectType& type) {
    Instance& thing = create(type, 0, 0);
    const Sprite look = thing.sprite_index;
    if (thing.gone() || !look) return thing.destroy();
    const double width = std::max(24.0, sprites::width(look)), height = sprites::height(look);
    if (x_ + width > room::width() - left) end_row();
    row_.push_back({InstanceRef(thing), x_ + sprites::origin_x(look), height - sprites::origin_y(look)});
    x_ += width + gap;
    row_height_ = std::max(row_height_, height);
  }

  void end_row() {
    for (const Place& place : row_) {
      Instance* thing = place.thing.instance();
      if (!thing) continue;
      thing->x = thing->xstart = place.x;
      thing->y = thing->ystart = y_ + row_height_ - place.foot;
      if (thing->depth <= 0) thing->depth = -thing->y;
      if (EnemyBaseObject* creature = thing->as<EnemyBaseObject>()) creature->stand();
    }
    if (!row_.empty()) y_ += row_height_ + gap;
    row_.clear();
    x_ = left;
    row_height_ = 0;
  }

 private:
  struct Place {
    InstanceRef thing;
    double x, foot;  // the foot lies so far below its place
  };
  std::vector<Place> row_;
  double x_ = left, y_ = top, row_height_ = 0;
};

}  // namespace

ROOM_CREATION(rm_devroom) {
  read_level_settings();
  global::cheat_notarget = true;  // nobody hunts the visitors
  Wall wall;
  for (const Family& family : families) {
    wall.begin(family.title);
    for (const ObjectType* type : ObjectType::all())
      if (belongs(*type, family.roots) && !belongs(*type, family.without)) wall.hang(*type);
  }
  wall.end_row();
  create_all_basis();
}
