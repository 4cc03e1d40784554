#include "entities/motion/portal_entity.h"

#include "core/globals_game.h"
#include "enemies/npc_object.h"
#include "player/player_object.h"
#include "world/ways/portal_flash.h"
#include "world/ways/put_elsewhere.h"

PortalEntity::PortalEntity() {
  e_sprite.name = "spr_portalIn";
  e_mask = "spr_portalOut";
  e_sprite.frames = 12;
  e_sound = "!Portal";
  e_refresh = 30;
  e_usedistance = 8;
  e_allowmonsters = e_allownpc = true;
}

void PortalEntity::step() {
  if (global::game_freeze) return;
  take_shape();
  if (e_useonly && !e_activated && used()) entity_activate();
  count_down();
}

void PortalEntity::end_step() {
  Super::end_step();
  e_sprite.animate();
}

void PortalEntity::touch_player(Instance& player) { send(static_cast<PlayerObject&>(player), e_allowplayer); }
void PortalEntity::touch_creature(Instance& creature) {
  send(static_cast<EnemyBaseObject&>(creature), e_allowmonsters);
}
void PortalEntity::touch_person(Instance& person) { send(static_cast<NPCObject&>(person), e_allownpc); }

// Of several places the oldest stands. Who flies goes on flying.
template <class Creature>
void PortalEntity::send(Creature& creature, bool arms) {
  if (arms && !e_toggle && !e_useonly && !cooling()) entity_activate();
  if (!e_activated) return;
  for (const InstanceRef& found : EntityDirectory::named(EntityObject::type(), e_jump_target)) {
    const Instance& there = *found.instance();
    put_elsewhere(creature, there.x, there.y);
    play_teleport(!creature.template is<PlayerObject>());
    if (!e_fx) continue;
    portal_flash(there.x, there.y);
    portal_flash(x, y);
  }
  entity_setchain();
  e_activated = false;
}

// The player hears it wherever they come out.
void PortalEntity::play_teleport(bool from_here) {
  if (e_sound != "!Portal") return play_sound({.on_emitter = from_here});
  const Sound portal = sound_of_portals();
  if (from_here)
    sound::play_at(x, y, portal, {}, sound_reach());
  else
    sound::play(portal);
}

void PortalEntity::entity_setchain() {
  if (accept_call() && !cooling()) begin_firing();
}
