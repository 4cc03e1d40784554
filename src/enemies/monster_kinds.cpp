#include "enemies/monster_kind.h"

namespace monster_kinds {
const MonsterKind none, wandering, howling, horror, impendent, flyingwraith, wraith, nightmare, nightmarish, exhausted,
    exhausted_claudia, exhausted_dismas, exhausted_gestas, lost, phantom;
}
