#include "entities/core/picture_entity.h"

void PictureEntity::entity_set_mask(Sprite default_mask) {
  if (!e_mask.empty()) e_mask = external_mask.cache(e_mask, e_assets_folder);
  mask_index = e_mask.empty() ? default_mask : external_mask.index();
}

void PictureEntity::entity_set_shadows() {
  if (!e_shadow) return;
  shadow_enable = bool(external_sprite.index());
  shadow_sprite = external_sprite.index();
  shadow_frame = e_sprite_image;
  shadow_bottom = e_shadow_bot;
}

void PictureEntity::clean_up() {
  if (Instance* wall = e_temp_solid.instance()) wall->destroy();
  external_sprite.clear();
  external_mask.clear();
  Super::clean_up();
}
