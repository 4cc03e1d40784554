#pragma once

#include "entities/core/posed_picture.h"
#include "entities/entity_object.h"

// Shows a picture in the room, touches with a shape of its own, casts a shadow and may be solid. A class for its kinds
// to share, not an object type of its own.
class PictureEntity : public EntityObject {
 public:
  PosedPicture e_sprite{*this};

  std::string e_mask;  // the picture whose shape touches; "" none
  bool e_mask_remback = false;
  double e_mask_ox = 0, e_mask_oy = 0;

  std::string e_inspector;  // what the cursor calls it

  bool e_shadow = false;
  bool e_shadow_bot = false;  // cast from the feet, else a copy beside the picture
  double e_shadow_yoffset = 1;

  double e_depth = 0;
  int e_solid_type = 0;  // see companion_wall.h
  InstanceRef e_temp_solid;

  void created() override { e_depth = -y; }
  void initialize() override;
  void draw() override;
  void clean_up() override;
  ThrownShadow thrown_shadow() const override;
  Instance* own_wall() const override { return e_temp_solid.instance(); }

 protected:
  void started() override { take_shape(); }  // before an opening scene puts somebody there
  virtual bool seen() const { return e_sprite.is_shown(); }  // whether its picture is shown now

  void draw_picture();
  void take_shape();  // in every step: what touches, its wall and its depth

  ExternalAssetSprite external_mask{*this};
};
