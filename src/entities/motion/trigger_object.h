#pragma once

#include "entities/core/relay_entity.h"

// An area that sets itself off when somebody enters, leaves, stays or keeps away. Once only, unless e_refresh says
// otherwise.
class TriggerObject : public RelayEntity {
  OBJECT(TriggerObject, "ent_trigger", RelayEntity)
  SHARED_FIELDS(activation, sorting, timers)
  VARIABLE(int, e_trigger_mode, 0)  // 0 while touched, 1 while not, 2 on entering, 3 on leaving
  VARIABLE(bool, e_allowplayer, true)
  VARIABLE(bool, e_allowplayerintele, true)  // also in teleport flight
  VARIABLE(bool, e_allowmonsters, false)     // monsters and people
  VARIABLE(bool, e_allownpc, false)          // people
  VARIABLE(std::string, e_allowcustom, "")   // things of this type

  // Whether somebody touched it in this frame and in the one before: 0, 1, or -1 before its first step.
  VARIABLE_NOT_SAVED(int, e_temp_collision, -1)
  VARIABLE_NOT_SAVED(int, e_temp_last_collision, -1)
  MAPS_LEAVE_OUT("e_temp_collision", "e_temp_last_collision")

  TriggerObject() { e_refresh = -1; }

  void step() override;
  void end_step() override;
  void draw() override;

  COLLISION("obj_Player", touch_player);
  COLLISION("obj_enemy_base", touch_creature);
  COLLISION("obj_NPC", touch_person);

 private:
  bool condition_holds() const;
};
