#include "entities/core/usable_entity.h"

#include "core/globals_game.h"
#include "entities/targets.h"
#include "level/globals_level.h"
#include "level/use_marker.h"
#include "player/player_object.h"

static bool is_answered = false;  // the press of this frame

void UsableEntity::begin_step() {
  PictureEntity::begin_step();
  is_answered = false;
}

bool UsableEntity::used() {
  const PlayerObject* player = first<PlayerObject>();
  if (!player || distance_from_here_to_object(*this, player) >= e_usedistance) return false;
  show_use_marker(*this, marker());
  // A scene that begins in this very frame takes the press, unless the press has begun it: then all others answer, too.
  is_answered |= global::interaction && !global::sequence_enabled;
  return global::interaction && is_answered;
}

bool UsableEntity::sets_off(const Hit& hit) const {
  if (!e_shooter || hit.spent()) return false;
  switch (hit.kind) {
    case Hit::shot:
    case Hit::shaft: return e_allowplayer;
    case Hit::blow: return e_allowplayer && !hit.struck_prop();
    case Hit::spit: return e_allowmonsters;
    case Hit::teleball: return e_allowtele;
    default: return false;
  }
}

// Whatever flies on through it touches it in many frames, and sets it off in the first.
void UsableEntity::be_set_off(Hit& hit) {
  if (set_off_by_ == InstanceRef(hit.weapon)) return;
  set_off_by_ = hit.weapon;
  entity_activate();
  end(hit);
}

void UsableEntity::end(Hit& hit) const {
  if (!e_collision) return;
  if (e_collied_only_ranged)
    hit.strikes_prop();
  else
    hit.spend();
}
