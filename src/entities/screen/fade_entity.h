#pragma once

#include <cmath>

#include "core/globals_game.h"
#include "entities/screen/veil_entity.h"
#include "runtime/draw.h"
#include "runtime/room.h"

// A colour that covers all.
class FadeEntity : public VeilEntity {
  OBJECT(FadeEntity, "ent_fade", VeilEntity)
  SHARED_FIELDS(refresh, refresh_timer, veiling)
  VARIABLE(int, e_fade_color, 0)
  VARIABLE(double, e_fade_alpha, 1)
  VARIABLE(int, e_fade_type, 1)

  void step() override {
    if (global::game_freeze) return;
    take_depth();
    entity_dojob();
  }

  // Twice as large as the view, which may turn.
  void draw() override {
    Super::draw();
    if (lies_in_room())
      cover(std::floor(view::x - view::width / 2), std::floor(view::y - view::height / 2), 2 * view::width,
            2 * view::height);
  }

  void draw_on_screen() override { cover(-80, -16, 480, 272); }

 protected:
  Kind kind() const override { return {ScreenKind::fade, e_fade_type, e_fade_alpha}; }

 private:
  void cover(double left, double top, double width, double height) const {
    if (!is_visible()) return;
    const draw::Keep keep;
    set_blend();
    draw::set_color(e_fade_color);
    draw::set_alpha(alpha_);
    draw::rectangle(left, top, left + width - 1, top + height - 1);
  }
};
