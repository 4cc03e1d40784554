#pragma once

#include "entities/assets/external_asset_sprite.h"
#include "entities/entity_object.h"

// A light that a map's maker wires: it can pulse, turn, follow somebody and be switched on and off. The level's dark
// and its glare ask each of them in every frame.
class LightEntity : public EntityObject {
  OBJECT(LightEntity, "ent_light", EntityObject)
  SHARED_FIELDS(assets_folder)

  // Whom it follows: "!Player" or the name of an entity, of somebody, or of a monster. It goes out when they are gone.
  VARIABLE(std::string, e_follow, "")
  VARIABLE(std::string, e_follow_npc, "")
  VARIABLE(std::string, e_follow_monst, "")

  VARIABLE(std::string, e_light_sprite, "spr_light")
  VARIABLE(double, e_light_sizeX, 1)
  VARIABLE(double, e_light_sizeY, 1)
  VARIABLE(int, e_light_color, 0xffffff)
  VARIABLE(double, e_light_pulse, 0)  // change of its brightness in a sixtieth of a second; its glare then flickers
  VARIABLE(double, e_light_alpha, 1)
  VARIABLE(bool, e_light_fadeIn, false)  // it grows brighter
  VARIABLE(double, e_light_minAlpha, 0)
  VARIABLE(double, e_light_angle, 0)
  VARIABLE(double, e_light_rot, 0)  // degrees a unit
  VARIABLE(bool, e_light_smooth, false)
  VARIABLE(bool, e_light_remback, false)
  VARIABLE(double, e_light_ox, 0)
  VARIABLE(double, e_light_oy, 0)
  VARIABLE(bool, e_light_lant, false)  // it burns even where the lantern comes
  VARIABLE(double, e_light_image, 0)
  VARIABLE(double, e_light_anim, 0)
  VARIABLE(int, e_light_frames, 1)

  VARIABLE(bool, e_glare, false)
  VARIABLE(std::string, e_glare_sprite, "spr_glow_lights")
  VARIABLE(bool, e_glare_remback, false)
  VARIABLE(bool, e_glare_smooth, false)
  VARIABLE(double, e_glare_ox, 0)
  VARIABLE(double, e_glare_oy, 0)
  VARIABLE(double, e_glare_xscale, 0.5)
  VARIABLE(double, e_glare_yscale, 0.5)
  VARIABLE(double, e_glare_alpha, 0.25)
  VARIABLE(double, e_glare_minAlpha, 0.1)
  VARIABLE(double, e_glare_cinx, 1)  // of the streak
  VARIABLE(double, e_glare_ciny, 1)
  VARIABLE(double, e_glare_cindir, 0)

  bool e_term_draw = false;  // it burns in this frame

  void initialize() override;
  void step() override;

  // Into the target, at a place of it.
  void draw_light(double x, double y);
  void draw_glare(double x, double y, double xscale, double yscale, double angle, double alpha);

 private:
  void animate();
  void pulse();
  void turn();
  void follow();
  void entity_light_follow(const std::string& name, const ObjectType& type);
  void look_for(const std::string& name, const ObjectType& type);
  void go_to(const Instance& followed);

  InstanceRef followed_;
  ExternalAssetSprite external_light_{*this}, external_bloom_{*this};
};
