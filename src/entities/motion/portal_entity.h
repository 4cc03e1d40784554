#pragma once

#include "core/cursor_name.h"
#include "entities/core/usable_entity.h"

// Puts whoever touches it onto a named entity elsewhere. It arms itself at a touch, or only when it is used or set off;
// e_activated tells that it is armed.
class PortalEntity : public UsableEntity {
  OBJECT(PortalEntity, "ent_portal", UsableEntity)
  CURSOR_NAME(161)
  SHARED_FIELDS(activation, timers, sorting, picture, drawing_depth, inspector, shadow, use, people)
  VARIABLE(std::string, e_jump_target, "")  // where to
  VARIABLE(bool, e_fx, false)       // smoke and sparks at both ends
  VARIABLE(bool, e_useonly, false)  // only the use key arms it

  PortalEntity();
  void created() override { e_depth = 32 - y; }
  void step() override;
  void end_step() override;
  void draw() override { draw_picture(); }  // which is its marker as well

  COLLISION("obj_Player", touch_player);
  COLLISION("obj_enemy_base", touch_creature);
  COLLISION("obj_NPC", touch_person);

 private:
  template <class Creature>
  void send(Creature& creature, bool arms);
  void play_teleport(bool from_here);
  void entity_setchain();
};
