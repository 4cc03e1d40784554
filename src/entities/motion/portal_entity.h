#pragma once

#include "core/cursor_name.h"
#include "core/globals_game.h"
#include "enemies/npc_object.h"
#include "entities/core/usable_entity.h"
#include "player/player_object.h"
#include "world/ways/portal_flash.h"
#include "world/ways/put_elsewhere.h"

// Puts whoever touches it onto a named entity elsewhere. It arms itself at a touch, or only when it is used or set off;
// e_activated tells that it is armed.
class PortalEntity : public UsableEntity {
  OBJECT(PortalEntity, "ent_portal", UsableEntity)
  CURSOR_NAME(161)
  SHARED_FIELDS(activation, timers, sorting, picture, drawing_depth, inspector, shadow, use, people)
  VARIABLE(std::string, e_jump_target, "")  // where to
  VARIABLE(bool, e_fx, false)       // smoke and sparks at both ends
  VARIABLE(bool, e_useonly, false)  // only the use key arms it

  PortalEntity() {
    e_sprite.name = "spr_portalIn";
    e_mask = "spr_portalOut";
    e_sprite.frames = 12;
    e_sound = "!Portal";
    e_refresh = 30;
    e_usedistance = 8;
    e_allowmonsters = e_allownpc = true;
  }

  void created() override { e_depth = 32 - y; }

  void step() override {
    if (global::game_freeze) return;
    take_shape();
    if (e_useonly && !e_activated && used()) entity_activate();
    count_down();
  }

  void end_step() override {
    Super::end_step();
    e_sprite.animate();
  }

  void draw() override { draw_picture(); }  // which is its marker as well

  COLLISION("obj_Player", touch_player) { send(static_cast<PlayerObject&>(other), e_allowplayer); }

  COLLISION("obj_enemy_base", touch_creature) {
    send(static_cast<EnemyBaseObject&>(other), e_allowmonsters);
  }

  COLLISION("obj_NPC", touch_person) { send(static_cast<NPCObject&>(other), e_allownpc); }

 private:
  // Of several places the oldest stands. Who flies goes on flying.
  template <class Creature>
  void send(Creature& creature, bool arms) {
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
  void play_teleport(bool from_here) {
    if (e_sound != "!Portal") return play_sound({.on_emitter = from_here});
    const Sound portal = sound_of_portals();
    if (from_here)
      sound::play_at(x, y, portal, {}, sound_reach());
    else
      sound::play(portal);
  }

  void entity_setchain() {
    if (accept_call() && !cooling()) begin_firing();
  }
};
