#include "entities/screen/fog_entity.h"

#include <cmath>

#include "core/game_time.h"
#include "core/globals_game.h"
#include "runtime/room.h"

void FogEntity::end_step() {
  Super::end_step();
  if (!e_sprite.is_shown()) return;
  e_sprite.animate();
  if (global::game_freeze) return;
  depth = e_depth;
  entity_dojob();
}

void FogEntity::draw() {
  Super::draw();
  if (lies_in_room()) lay(std::floor(view::x), std::floor(view::y));
}

void FogEntity::draw_on_screen() { lay(0, 0); }

// Two tiles, so that no edge comes into view: the second stands where the first came from or goes to.
void FogEntity::lay(double left, double top) {
  if (!is_visible() || !e_sprite.is_shown()) return;
  constexpr int up = 1, leftward = 2, down = 3;
  const bool drifts_across = e_fog_dir != up && e_fog_dir != down;
  const double length = drifts_across ? 320 : 240;
  double& along = drifts_across ? left : top;
  along += e_timer_fog;
  const draw::Keep keep;
  set_blend();
  const draw::Look look{.tint = e_sprite_color, .alpha = alpha_};
  e_sprite.draw(e_assets_folder, e_sprite.image, left, top, look);
  along -= length;
  e_sprite.draw(e_assets_folder, e_sprite.image, left, top, look);

  const double step = frame_units() * e_fog_spd;
  e_timer_fog += e_fog_dir == up || e_fog_dir == leftward ? -step : step;
  if (e_timer_fog > length)
    e_timer_fog = 0;
  else if (e_timer_fog < 0)
    e_timer_fog = length;
}
