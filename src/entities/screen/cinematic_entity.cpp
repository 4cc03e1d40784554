#include "entities/screen/cinematic_entity.h"

#include <algorithm>

#include "core/game_time.h"
#include "core/globals_game.h"
#include "core/screen_anchors.h"

void CinematicEntity::initialize() {
  e_sprite.initialize();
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
  play_sound();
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
  count_delay_down();
}

void CinematicEntity::run() {
  shows_ = e_sprite.is_shown();
  if (e_sprite.frames > 1) {
    e_sprite.image += frame_units() * e_sprite.anim;
    if (e_sprite.image >= e_sprite.frames) {
      end();  // its sound goes on
      return fire_after_delay();
    }
  }
  if (e_refresh < 0) return;
  if (e_timer_refresh < e_refresh)
    e_timer_refresh += frame_units();
  else
    stop();
}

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
  const double frame = e_sprite.frames > 1 ? std::min<double>(e_sprite.image, e_sprite.frames - 1) : e_sprite.image;
  e_sprite.draw(e_assets_folder, frame, 0, 0, {.alpha = e_sprite_alpha});
}

void CinematicEntity::clean_up() {
  use_whole_window(false);
  Super::clean_up();
}
