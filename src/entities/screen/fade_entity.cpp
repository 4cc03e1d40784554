#include "entities/screen/fade_entity.h"

#include <cmath>

#include "core/globals_game.h"
#include "runtime/draw.h"
#include "runtime/room.h"

void FadeEntity::step() {
  if (global::game_freeze) return;
  depth = e_depth;
  entity_dojob();
}

// Larger than the view, which may turn.
void FadeEntity::draw() {
  Super::draw();
  if (lies_in_room()) cover(std::floor(view::x) - 160, std::floor(view::y) - 120, 640, 480);
}

void FadeEntity::draw_on_screen() { cover(-80, -16, 480, 272); }

void FadeEntity::cover(double left, double top, double width, double height) const {
  if (!is_visible()) return;
  const draw::Keep keep;
  set_blend();
  draw::set_color(e_fade_color);
  draw::set_alpha(alpha_);
  draw::rectangle(left, top, left + width - 1, top + height - 1);
}
