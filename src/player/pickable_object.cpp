#include "player/pickable_object.h"

#include <cmath>

#include "console/globals_cheats.h"
#include "core/game_time.h"
#include "core/globals_game.h"
#include "core/preferences.h"
#include "entities/targets.h"
#include "level/globals_level.h"
#include "level/use_marker.h"
#include "player/meters.h"
#include "player/player_object.h"
#include "player/stepped_flight.h"
#include "runtime/collision.h"
#include "runtime/draw.h"
#include "runtime/numbers.h"
#include "runtime/sprites.h"
#include "world/standing_depth.h"
#include "world/walls/legacy_exit_solid.h"
#include "world/walls/walls.h"

void PickableObject::created() {
  previous_x_ = x;
  previous_y_ = y;
  depth = standing_depth(*this);
  shadow_sprite = sprite_index;
  shadow_frame = image_index;
  if (!vox_sprite_) vox_setup("vox_zoz");
  vox_angle_ = image_angle;
  if (collision::at<WorldObject>(*this, x, y)) legacy_exit_solid(*this);
}

void PickableObject::begin_step() { flags_check(*this); }

void PickableObject::step() {
  meet_player();
  if (gone()) return;
  slide();
  vox_angle_ -= frame_units();
}

void PickableObject::meet_player() {
  PlayerObject* player = first<PlayerObject>();
  if (global::game_freeze || !e_allowplayer || !player || !(player_alive() || revives())) return;
  constexpr double reach = 8;
  const Box around = player->box();
  const double centre_y = y - reach;
  const double nearest_x = clamped(x, around.left, around.right),
               nearest_y = clamped(centre_y, around.top, around.bottom);
  if (distance_between(x, centre_y, nearest_x, nearest_y) > reach) return;

  if (global::cheat_auto_pickup || e_auto_pickup) return pickup();
  show_use_marker(*this, interaction_type, true);
  if (!global::interaction_down || global::sequence_enabled) return;
  // The use key fetches it.
  constexpr double fetching_speed = 3.2;
  spd = fetching_speed;
  direction = direction_to(x, y, player->x, player->y);
  if (distance_between(x, y, player->x, player->y) > fetching_speed) return;
  pickup();
  spd = 0;
}

void PickableObject::slide() {
  if (global::game_freeze) {
    if (stored_speed_on_freeeze == 0) stored_speed_on_freeeze = std::exchange(spd, 0);
  } else if (spd > 0) {
    spd /= std::pow(1.1, frame_units());
    stepped_flight(*this, frame_units() * spd, {}, previous_x_, previous_y_);
    depth = standing_depth(*this);
    if (spd < 0.1) spd = 0;
  } else if (stored_speed_on_freeeze != 0) {
    spd = std::exchange(stored_speed_on_freeeze, 0);
  } else if (speed != 0) {
    previous_x_ = x;  // it touches nothing there, or it would have turned back
    previous_y_ = y;
  }
}

void PickableObject::draw() {
  if (vox_enabled())
    vox_draw3d();
  else
    draw::self(*this);
}

void PickableObject::clean_up() {
  if (!level_end_block && !room::ending()) entity_target_activation(e_target);
}

void PickableObject::ricochet(const Instance& other) { bounce_off(*this, other, previous_x_, previous_y_); }

void PickableObject::touch_world(Instance& world) {
  ricochet(world);
  legacy_exit_solid(*this);
}

// A door may shut on what lies in it. The use key fetches it from there.
void PickableObject::touch_door(Instance& door) {
  const bool slides_in = spd > 0 && !collision::touches_at(*this, xprevious, yprevious, door);
  if (speed != 0 || slides_in) touch_world(door);
}

void PickableObject::vox_setup(Sprite slices) {
  vox_sprite_ = slices;
  vox_images_ = sprites::frames(slices);
}

bool PickableObject::vox_enabled() const { return global::config_voxel && !always_flat; }

void PickableObject::vox_draw(double at_x, double at_y, Color tint, double alpha) const {
  for (int slice = 0; slice < vox_images_; ++slice)
    draw::sprite(vox_sprite_, slice, at_x, at_y - rise() + vox_images_ / 2 - slice,
                 {.xscale = image_xscale, .yscale = image_yscale, .angle = vox_angle_, .tint = tint, .alpha = alpha});
}
