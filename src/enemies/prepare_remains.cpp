#include "enemies/prepare_remains.h"

#include "runtime/sprites.h"

void prepare_remains() {
  for (const Sprite sprite : {Sprite("spr_gibs"), Sprite("spr_fleshGore"), Sprite("spr_blood_splash"),
                              Sprite("spr_part_explo_piece"), Sprite("spr_Soul1Idle"), Sprite("spr_Soul2Idle"),
                              Sprite("spr_Soul3Idle")})
    sprites::bounding_box(sprite);
}
