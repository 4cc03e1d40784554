#pragma once

#include "entities/core/named_picture.h"
#include "entities/screen/veil_entity.h"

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
  void end_step() override;
  void draw() override;
  void draw_on_screen() override;

 protected:
  Kind kind() const override { return {ScreenKind::fog, e_fog_type, e_fog_alpha}; }

 private:
  void lay(double left, double top);
};
