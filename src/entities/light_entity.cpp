#include "entities/light_entity.h"

#include "level/globals_level.h"
#include "runtime/draw.h"

void LightEntity::step() { e_term_draw = e_activated && (!global::level_lantern || e_light_lant); }

void LightEntity::draw_light(double x, double y) {
  if (!e_term_draw) return;
  draw::sprite(Sprite::named(e_light_sprite), e_light_image, x, y,
               {.xscale = e_light_sizeX, .yscale = e_light_sizeY, .angle = e_light_angle, .tint = e_light_color,
                .alpha = e_light_alpha});
}

void LightEntity::draw_glare(double x, double y, double xscale, double yscale, double angle, double alpha) {
  draw::sprite(Sprite::named(e_glare_sprite), 0, x, y,
               {.xscale = xscale, .yscale = yscale, .angle = angle, .tint = e_light_color, .alpha = alpha});
}
