#include "newcore/character/character_collision_mask.h"

#include "newcore/character/character_object.h"
#include "newcore/game_controller.h"
#include "runtime/draw.h"

CharacterCollisionMask::CharacterCollisionMask(CharacterObject& character, const MaskDescription& bbox)
    : character_(character), bbox_(bbox) {}

void CharacterCollisionMask::cache() {
  if (has_own()) new_core().asset_manager.add_mask_to_caching_queue(bbox_, delivery_, "sprite");
}

void CharacterCollisionMask::update() {
  Record& delivery = *delivery_.as_record();
  if (delivery.empty()) return;
  character_.mask_index = Sprite::from(delivery.get("sprite").asset());
  delivery.erase("sprite");
}

void CharacterCollisionMask::draw(double x, double y, double scale) const {
  const double left = x + bbox_.left * scale, right = x + bbox_.right * scale;
  const double top = y + bbox_.top * scale, bottom = y + bbox_.bottom * scale;
  switch (bbox_.kind) {
    case MaskDescription::rectangle: return draw::rectangle(left, top, right, bottom, true);
    case MaskDescription::ellipse: return draw::ellipse(left, top, right, bottom, true);
    case MaskDescription::diamond:
      draw::line(x, top, right, y);
      draw::line(right, y, x, bottom);
      draw::line(x, bottom, left, y);
      return draw::line(left, y, x, top);
    default: draw::sprite("spr_collision_mask_12", 0, x, y, {.xscale = scale, .yscale = scale});
  }
}
