#include "entities/screen/fog_entity.h"

#include <cmath>

#include "core/globals_game.h"
#include "core/globals_time.h"
#include "runtime/room.h"

void FogEntity::initialize() {
  external_sprite_.setup({.frames = e_sprite_frames,
                          .remove_background = e_sprite_remback,
                          .smooth = e_sprite_smooth,
                          .origin_x = e_sprite_ox,
                          .origin_y = e_sprite_oy});
}

void FogEntity::end_step() {
  Super::end_step();
  if (e_sprite.empty()) return;
  e_sprite = external_sprite_.cache(e_sprite, e_assets_folder);
  if (e_sprite_frames > 1) {
    e_sprite_image += global::delta_speed * e_sprite_anim;
    if (e_sprite_image >= e_sprite_frames) e_sprite_image = 0;
  }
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
  if (!is_visible() || e_sprite.empty()) return;
  constexpr int up = 1, leftward = 2, down = 3;
  const bool drifts_across = e_fog_dir != up && e_fog_dir != down;
  const double length = drifts_across ? 320 : 240;
  double& along = drifts_across ? left : top;
  along += e_timer_fog;
  const draw::Keep keep;
  set_blend();
  const draw::Look look{.tint = e_sprite_color, .alpha = alpha_};
  external_sprite_.draw(e_sprite_image, left, top, look);
  along -= length;
  external_sprite_.draw(e_sprite_image, left, top, look);

  const double step = global::delta_speed * e_fog_spd;
  e_timer_fog += e_fog_dir == up || e_fog_dir == leftward ? -step : step;
  if (e_timer_fog > length)
    e_timer_fog = 0;
  else if (e_timer_fog < 0)
    e_timer_fog = length;
}

void FogEntity::clean_up() {
  external_sprite_.clear();
  Super::clean_up();
}
