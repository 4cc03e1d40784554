#pragma once

#include "entities/screen/veil_entity.h"

// A colour that covers all.
class FadeEntity : public VeilEntity {
  OBJECT(FadeEntity, "ent_fade", VeilEntity)
  SHARED_FIELDS(refresh, refresh_timer, veiling)
  VARIABLE(int, e_fade_color, 0)
  VARIABLE(double, e_fade_alpha, 1)
  VARIABLE(int, e_fade_type, 1)

  void step() override;
  void draw() override;
  void draw_on_screen() override;

 protected:
  Kind kind() const override { return {ScreenKind::fade, e_fade_type, e_fade_alpha}; }

 private:
  void cover(double left, double top, double width, double height) const;
};
