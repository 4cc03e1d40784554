#include "entities/core/companion_wall.h"

#include "world/walls/walls.h"

void entity_solid_init(Instance& owner, int e_solid_type, double e_depth, InstanceRef& e_temp_solid) {
  if (e_solid_type != 1 && e_solid_type != 2) {
    if (Instance* wall = e_temp_solid.instance()) wall->destroy();
    e_temp_solid = {};
    return;
  }
  if (!e_temp_solid) {
    const ObjectType& type = e_solid_type == 1 ? CyclerwallObject::type() : CyclerwallSolidObject::type();
    Instance& made = create(type, owner.x, owner.y, owner.depth);
    made.set("e_temp_owner", &owner);
    e_temp_solid = made;
  }
  Instance& wall = *e_temp_solid.instance();
  wall.mask_index = owner.mask_index() ? owner.mask_index() : owner.sprite_index();
  wall.depth = e_depth - 1;
  wall.x = owner.x();
  wall.y = owner.y();
}
