#pragma once

#include <algorithm>

#include "core/game_time.h"
#include "entities/entity_object.h"
#include "runtime/draw.h"
#include "runtime/numbers.h"

// Lies over the view or over the screen; it comes and goes slowly. A class for its kinds to share, not an object type
// of its own.
class VeilEntity : public EntityObject {
 public:
  double e_fadein_spd = 0.02, e_fadeout_spd = 0.02;  // opacity a unit
  int e_blending = 0;                                // 0 normal, 1 adds, 2 subtracts, 3 multiplies, 4 maximum
  double e_depth = 0;
  double e_draw_priority = 0;

  VeilEntity() { e_refresh = -1; }

  void created() override { depth = e_depth = -y; }

  void draw_gui() override {
    if (!lies_in_room()) draw_on_screen();
  }

  ScreenPlaces screen_places() const override {
    const Kind veil = kind();
    return {.kind = veil.kind,
            .priority = e_draw_priority,
            .below_hud = veil.type == 2,
            .above_hud = veil.type == 2 || veil.type == 3,
            .over_pause = veil.type == 3};
  }

 protected:
  // Where it lies: 1 to 3 on the screen, by its depth; 2 once more below and above the HUD, 3 above it. Anything else:
  // over the view, in the room.
  struct Kind {
    ScreenKind kind;
    int type;
    double full_alpha;  // where it stops to grow
  };
  virtual Kind kind() const = 0;

  static void veiling(ObjectType& type) {
    VariableDeclaration(type, "e_fadein_spd", &VeilEntity::e_fadein_spd);
    VariableDeclaration(type, "e_fadeout_spd", &VeilEntity::e_fadeout_spd);
    VariableDeclaration(type, "e_blending", &VeilEntity::e_blending);
    VariableDeclaration(type, "e_depth", &VeilEntity::e_depth);
    VariableDeclaration(type, "e_draw_priority", &VeilEntity::e_draw_priority);
    VariableDeclaration(type, "e_temp_alpha", &VeilEntity::alpha_, false);
  }

  // Its map may lay it over the HUD, but not over the menus for saving and leaving.
  void take_depth() {
    constexpr double under_menus = -15885;
    depth = lies_in_room() ? e_depth : std::max(e_depth, under_menus);
  }

  bool is_visible() const { return alpha_ > 0; }
  bool lies_in_room() const { return kind().type < 1 || kind().type > 3; }

  void set_blend() const {
    constexpr draw::Blend blends[] = {draw::Blend::normal, draw::Blend::add, draw::Blend::subtract,
                                      draw::Blend::multiply, draw::Blend::maximum};
    draw::set_blend(e_blending > 0 && e_blending < 5 ? blends[e_blending] : draw::Blend::normal);
  }

  void on_activate() override {
    e_activated = !e_activated;
    entity_dojob();
  }

  void entity_dojob() override {
    const double step = frame_units();
    if (!e_activated) {
      alpha_ = clamped(alpha_ - step * e_fadeout_spd, 0, 1);
    } else if (alpha_ < kind().full_alpha) {
      alpha_ = clamped(alpha_ + step * e_fadein_spd, 0, 1);
    } else if (e_refresh > -1) {
      e_timer_refresh += step;
      if (e_timer_refresh < e_refresh) return;
      e_activated = false;
      e_timer_refresh = 0;
    }
  }

  double alpha_ = 0;
};
