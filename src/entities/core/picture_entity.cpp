#include "entities/core/picture_entity.h"

#include "entities/core/companion_wall.h"

void PictureEntity::initialize() {
  e_sprite.initialize();
  external_mask.setup({.frames = 1, .remove_background = e_mask_remback, .origin_x = e_mask_ox, .origin_y = e_mask_oy});
  external_audio.setup(0, x, y, sound_reach());
}

void PictureEntity::take_shape() {
  if (!e_mask.empty()) e_mask = external_mask.cache(e_mask, e_assets_folder);
  mask_index = e_mask.empty() ? Sprite("spr_null") : external_mask.index();
  entity_solid_init(*this, e_solid_type, e_depth, e_temp_solid);
  if (seen()) depth = e_depth;
}

ThrownShadow PictureEntity::thrown_shadow() const {
  return {e_shadow && seen() ? e_sprite.index() : Sprite(), e_sprite.image, e_shadow_bot, e_shadow_yoffset};
}

void PictureEntity::draw() {
  EntityObject::draw();
  draw_picture();
}

void PictureEntity::draw_picture() {
  if (seen()) e_sprite.draw(e_assets_folder, x, y);
}

void PictureEntity::clean_up() {
  if (Instance* wall = e_temp_solid.instance()) wall->destroy();
  EntityObject::clean_up();
}
