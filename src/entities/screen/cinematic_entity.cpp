#include "entities/screen/cinematic_entity.h"

#include <algorithm>

#include "core/globals_game.h"
#include "core/globals_time.h"
#include "entities/targets.h"
#include "ui/screen_anchors.h"

void CinematicEntity::initialize() {
  external_sprite_.setup({.frames = e_sprite_frames,
                          .remove_background = e_sprite_remback,
                          .smooth = e_sprite_smooth,
                          .origin_x = e_sprite_ox,
                          .origin_y = e_sprite_oy});
  external_audio.setup(0, x, y);
}

void CinematicEntity::on_activate() {
  if (e_progress)
    stop();
  else
    begin();
}

void CinematicEntity::begin() {
  use_whole_window(!e_cgi_frame);
  e_sound = external_audio.play_precache(e_sound, e_assets_folder, {});
  e_progress = true;
}

void CinematicEntity::end() {
  e_progress = false;
  e_timer_refresh = 0;
  use_whole_window(false);
}

void CinematicEntity::stop() {
  end();
  external_audio.stop();
}

void CinematicEntity::use_whole_window(bool use) {
  if (use || uses_whole_window_) global::game_outside_frame = use;
  uses_whole_window_ = use;
}

void CinematicEntity::step() {
  if (global::game_freeze) return;
  shows_ = false;
  obey_request();
  if (e_progress) run();
  if (e_timer_delay <= 0) return;
  e_timer_delay -= global::delta_speed;
  if (e_timer_delay <= 0) fire();
}

void CinematicEntity::run() {
  shows_ = !e_sprite.empty();
  if (e_sprite_frames > 1) {
    e_sprite_image += global::delta_speed * e_sprite_anim;
    if (e_sprite_image >= e_sprite_frames) {
      end();  // its sound goes on
      entity_set_delay();
      if (e_timer_delay <= 0) fire();
      return;
    }
  }
  if (e_refresh < 0) return;
  if (e_timer_refresh < e_refresh)
    e_timer_refresh += global::delta_speed;
  else
    stop();
}

void CinematicEntity::fire() { entity_target_activation(*this, e_target); }

ScreenPlaces CinematicEntity::screen_places() const {
  return {.kind = ScreenKind::cinematic,
          .priority = e_draw_priority,
          .below_hud = shows_ && !e_cgi_above,
          .above_hud = shows_ && e_cgi_above};
}

void CinematicEntity::draw_on_screen() {
  if (!e_cgi_frame) {
    if (e_progress) use_whole_window(true);
    window_draw_borders();
  }
  // A film that has run through stays on its last frame.
  const double frame = e_sprite_frames > 1 ? std::min<double>(e_sprite_image, e_sprite_frames - 1) : e_sprite_image;
  e_sprite = external_sprite_.draw_precache(e_sprite, e_assets_folder, frame, 0, 0, {.alpha = e_sprite_alpha});
}

void CinematicEntity::clean_up() {
  use_whole_window(false);
  external_sprite_.clear();
  Super::clean_up();
}
