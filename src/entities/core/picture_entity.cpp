#include "entities/core/picture_entity.h"

#include "core/globals_time.h"
#include "entities/core/companion_wall.h"

void PictureEntity::initialize() {
  external_sprite.setup({.frames = e_sprite_frames, .remove_background = e_sprite_remback, .smooth = e_sprite_smooth,
                         .origin_x = e_sprite_ox, .origin_y = e_sprite_oy});
  external_mask.setup({.frames = 1, .remove_background = e_mask_remback, .origin_x = e_mask_ox, .origin_y = e_mask_oy});
  external_audio.setup(0, x, y, sound_reach());
}

void PictureEntity::take_shape() {
  if (!e_mask.empty()) e_mask = external_mask.cache(e_mask, e_assets_folder);
  mask_index = e_mask.empty() ? Sprite("spr_null") : external_mask.index();
  entity_solid_init(*this, e_solid_type, e_depth, e_temp_solid);
  depth = e_depth;
}

void PictureEntity::loop_frames() {
  if (e_sprite_frames <= 1) return;
  e_sprite_image += global::delta_speed * e_sprite_anim;
  if (e_sprite_image >= e_sprite_frames) e_sprite_image = 0;
}

ThrownShadow PictureEntity::thrown_shadow() const {
  return {e_shadow && seen() ? external_sprite.index() : Sprite(), e_sprite_image, e_shadow_bot, e_shadow_yoffset};
}

void PictureEntity::draw() {
  EntityObject::draw();
  draw_picture();
}

// A file is read with what initialize() says of it, and so not before.
void PictureEntity::draw_picture() {
  if (e_term_init && seen())
    e_sprite = external_sprite.draw_precache(e_sprite, e_assets_folder, e_sprite_image, x, y,
                                             {.xscale = e_sprite_xscale, .yscale = e_sprite_yscale,
                                              .angle = e_sprite_angle, .tint = e_sprite_color, .alpha = e_sprite_alpha});
}

void PictureEntity::clean_up() {
  if (Instance* wall = e_temp_solid.instance()) wall->destroy();
  external_sprite.clear();
  external_mask.clear();
  EntityObject::clean_up();
}
