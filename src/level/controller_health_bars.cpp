#include <cmath>

#include "enemies/enemy_base_object.h"
#include "level/controller_object.h"
#include "runtime/draw.h"
#include "runtime/numbers.h"

namespace {

constexpr double above_the_head = 18;

// Frame 0 is the full bar, 11 the empty one.
int frame_of(const EnemyBaseObject& monster) {
  if (monster.monster_hp <= 0) return 11;
  if (monster.monster_hp >= monster.spawnHp) return 0;
  const double percent = round_half_even(monster.monster_hp * 100 / monster.spawnHp);
  return static_cast<int>(std::ceil(10 - percent / 10));
}

template <class Draw>
void above_all(const ObjectType& type, Draw draw) {
  for (const Instance& monster : all(type))
    draw(frame_of(static_cast<const EnemyBaseObject&>(monster)), monster.x, monster.y - above_the_head);
}

}  // namespace

void ControllerObject::hud_draw_monsterhp(Sprite bar, const ObjectType& type) {
  above_all(type, [&](int frame, double x, double y) { draw::sprite(bar, frame, x, y); });
}

void ControllerObject::hud_draw_monsterhp_hd(const ObjectType& type) {
  static constexpr double size = 0.125;
  above_all(type, [](int frame, double x, double y) {
    draw::sprite("spr_hud_monsterhp_hd_cell", 0, x, y, {.xscale = size, .yscale = size, .tint = color::blue});
    draw::sprite("spr_hud_monsterhp_hd_scale", frame, x, y, {.xscale = size, .yscale = size});
    draw::sprite("spr_hud_monsterhp_hd_icon", 0, x, y, {.xscale = size, .yscale = size});
  });
}
