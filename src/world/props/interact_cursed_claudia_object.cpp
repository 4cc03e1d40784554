#include "core/cursor_name.h"
#include "player/hit.h"
#include "render/blood.h"
#include "world/props/decor/decor.h"
#include "world/props/interact_object.h"

namespace {

// A friend whom the curse has turned into a figure. It bleeds, and not even a blow gets further than that.
class InteractCursedClaudiaObject : public InteractObject {
  OBJECT(InteractCursedClaudiaObject, "obj_interact_cursedClaudia", InteractObject)
  CURSOR_NAME(27)

  InteractCursedClaudiaObject() { shadow_bottom = true; }

  TAKES_HITS {
    if (!hit.by_weapon() || hit.spent()) return;
    hit.spend();
    blood_splash(*this);
    sound::play_at(x, y, sound_of_flesh(), {}, {.largest = 400});
  }
  COLLISION("obj_cycler_diningChairF", touch_chair) { stand_on(*this, other); }
};

NAMED_KIND(25, InteractCursedDismasObject, "obj_interact_cursedDismas", InteractCursedClaudiaObject)
NAMED_KIND(26, InteractCursedGestasObject, "obj_interact_cursedGestas", InteractCursedClaudiaObject)

}  // namespace
