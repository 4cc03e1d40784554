#include <algorithm>

#include "core/game_time.h"
#include "core/globals_game.h"
#include "core/screen_anchors.h"
#include "entities/core/named_picture.h"
#include "entities/entity_object.h"

namespace {

// A picture or a film that fills the screen, with its sound. It fires when the film has run through; set off again
// meanwhile, it stops without that. It goes on where it ended, so to be seen twice it must be rewound (e_sprite_image).
class CinematicEntity : public EntityObject {
  OBJECT(CinematicEntity, "ent_cinematic", EntityObject)
  SHARED_FIELDS(activation, sorting, timers)  // e_refresh is the longest that it may last; below 0: no limit
  VARIABLE(bool, e_progress, false)
  NamedPicture e_sprite{*this};
  static inline const NamedPicture::Declared e_sprite_declared_{type(), "e_sprite", &Self::e_sprite};
  VARIABLE(double, e_sprite_alpha, 1)
  VARIABLE(bool, e_cgi_above, true)   // over the HUD
  VARIABLE(bool, e_cgi_frame, false)  // within the game's frame; or else it fills the margins, too
  VARIABLE(double, e_draw_priority, 0)

  CinematicEntity() { e_refresh = -1; }

  void initialize() override {
    e_sprite.initialize();
    external_audio.setup(0, x, y);
  }

  void step() override {
    if (global::game_freeze) return;
    shows_ = false;
    obey_request();
    if (e_progress) run();
    count_delay_down();
  }

  ScreenPlaces screen_places() const override {
    return {.kind = ScreenKind::cinematic,
            .priority = e_draw_priority,
            .below_hud = shows_ && !e_cgi_above,
            .above_hud = shows_ && e_cgi_above};
  }

  void draw_on_screen() override {
    if (!e_cgi_frame) {
      if (e_progress) use_whole_window(true);
      window_draw_borders();
    }
    // A film that has run through stays on its last frame.
    const double frame = e_sprite.frames > 1 ? std::min<double>(e_sprite.image, e_sprite.frames - 1) : e_sprite.image;
    e_sprite.draw(e_assets_folder, frame, 0, 0, {.alpha = e_sprite_alpha});
  }

  void clean_up() override {
    use_whole_window(false);
    Super::clean_up();
  }

 protected:
  void on_activate() override {
    if (e_progress)
      stop();
    else
      begin();
  }

 private:
  void run() {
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

  void begin() {
    use_whole_window(!e_cgi_frame);
    play_sound();
    e_progress = true;
  }

  void end() {
    e_progress = false;
    e_timer_refresh = 0;
    use_whole_window(false);
  }

  void stop() {
    end();
    external_audio.stop();
  }

  void use_whole_window(bool use) {
    if (use || uses_whole_window_) global::game_outside_frame = use;
    uses_whole_window_ = use;
  }

  bool shows_ = false;              // in this frame
  bool uses_whole_window_ = false;  // and gives the frame back when it ends
};

}  // namespace
