#include "entities/screen/veil_entity.h"

#include "core/game_time.h"
#include "runtime/draw.h"
#include "runtime/numbers.h"

void VeilEntity::veiling(ObjectType& type) {
  VariableDeclaration(type, "e_fadein_spd", &VeilEntity::e_fadein_spd);
  VariableDeclaration(type, "e_fadeout_spd", &VeilEntity::e_fadeout_spd);
  VariableDeclaration(type, "e_blending", &VeilEntity::e_blending);
  VariableDeclaration(type, "e_depth", &VeilEntity::e_depth);
  VariableDeclaration(type, "e_draw_priority", &VeilEntity::e_draw_priority);
  VariableDeclaration(type, "e_temp_alpha", &VeilEntity::alpha_, false);
}

void VeilEntity::on_activate() {
  e_activated = !e_activated;
  entity_dojob();
}

void VeilEntity::entity_dojob() {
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

ScreenPlaces VeilEntity::screen_places() const {
  const Kind veil = kind();
  return {.kind = veil.kind,
          .priority = e_draw_priority,
          .below_hud = veil.type == 2,
          .above_hud = veil.type == 2 || veil.type == 3,
          .over_pause = veil.type == 3};
}

void VeilEntity::draw_gui() {
  if (!lies_in_room()) draw_on_screen();
}

void VeilEntity::set_blend() const {
  constexpr draw::Blend blends[] = {draw::Blend::normal, draw::Blend::add, draw::Blend::subtract, draw::Blend::multiply,
                                    draw::Blend::maximum};
  draw::set_blend(e_blending > 0 && e_blending < 5 ? blends[e_blending] : draw::Blend::normal);
}
