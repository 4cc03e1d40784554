#pragma once

#include <cmath>

#include "core/game_time.h"
#include "core/globals_game.h"
#include "entities/core/named_picture.h"
#include "entities/screen/veil_entity.h"
#include "runtime/room.h"

// Drifts over the view or the screen.
class FogEntity : public VeilEntity {
  OBJECT(FogEntity, "ent_fog", VeilEntity)
  SHARED_FIELDS(refresh, refresh_timer, assets_folder, veiling)
  NamedPicture e_sprite{*this, "spr_fog"};  // 320 by 240; "" is no fog
  static inline const NamedPicture::Declared e_sprite_declared_{type(), "e_sprite", &Self::e_sprite};
  VARIABLE(int, e_sprite_color, 0xc0c0c0)
  VARIABLE(double, e_fog_alpha, 0.25)
  VARIABLE(int, e_fog_type, 1)
  VARIABLE(int, e_fog_dir, 0)      // it drifts to the right; 1 up, 2 left, 3 down
  VARIABLE(double, e_fog_spd, 1)   // pixels a unit
  VARIABLE(double, e_timer_fog, 0) // how far it has drifted

  FogEntity() { e_blending = 1; }

  void initialize() override { e_sprite.initialize(); }

  void end_step() override {
    Super::end_step();
    if (!e_sprite.is_shown()) return;
    e_sprite.animate();
    if (global::game_freeze) return;
    take_depth();
    entity_dojob();
  }

  void draw() override {
    Super::draw();
    if (!lies_in_room()) return;
    const double beyond_x = view::angle == 0 ? 0 : picture_width, beyond_y = view::angle == 0 ? 0 : picture_height;
    lay(std::floor(view::x) - beyond_x, std::floor(view::y) - beyond_y, view::width + 2 * beyond_x,
        view::height + 2 * beyond_y);
  }

  void draw_on_screen() override { lay(0, 0, picture_width, picture_height); }

 protected:
  Kind kind() const override { return {ScreenKind::fog, e_fog_type, e_fog_alpha}; }

 private:
  static constexpr double picture_width = 320, picture_height = 240;

  // As many pictures side by side as it takes, so that no edge comes into view. Each stands where its neighbour comes from
  // or goes to.
  void lay(double left, double top, double covered_width, double covered_height) {
    if (!is_visible() || !e_sprite.is_shown()) return;
    constexpr int up = 1, leftward = 2, down = 3;
    const bool drifts_across = e_fog_dir != up && e_fog_dir != down;
    const double length = drifts_across ? picture_width : picture_height;
    const double right = left + covered_width, bottom = top + covered_height;
    e_timer_fog = clamped(e_timer_fog, 0, length);  // a map may begin it anywhere
    const draw::Keep keep;
    set_blend();
    const draw::Look look{.tint = e_sprite_color, .alpha = alpha_};
    for (double x = drifts_across ? left + e_timer_fog - length : left; x < right; x += picture_width)
      for (double y = drifts_across ? top : top + e_timer_fog - length; y < bottom; y += picture_height)
        e_sprite.draw(e_assets_folder, e_sprite.image, x, y, look);

    const double step = frame_units() * e_fog_spd;
    e_timer_fog += e_fog_dir == up || e_fog_dir == leftward ? -step : step;
    if (e_timer_fog > length)
      e_timer_fog = 0;
    else if (e_timer_fog < 0)
      e_timer_fog = length;
  }
};
