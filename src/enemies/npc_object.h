#pragma once

#include "enemies/enemy_base_object.h"
#include "player/weapon_projectile_object.h"

// People of the story: they wander, go where a scripted scene sends them, follow the player and sit. They harm nobody,
// and can be killed.
class NPCObject : public EnemyBaseObject {
  OBJECT(NPCObject, "obj_NPC", EnemyBaseObject)

  // What `current_state` says they do; any other number is idle.
  enum State { idle, walking, sneaking, running, moving, following, seated };

  void step() override;

  // One step of each state; speeds in pixels per unit.
  void npc_state_idle(Sprite picture, double frame);
  void npc_state_walking(double speed = 2);
  void npc_state_sneaking() { npc_state_walking(1); }
  void npc_state_running() { npc_state_walking(3.5); }
  void npc_state_moving() { npc_state_walking(spd_custom); }  // in a scripted scene
  void npc_state_following();
  void npc_state_seating() { npc_state_idle(spr[5][0], sprite); }

  void npc_set_sprite(Sprite picture, double frame);  // without a picture, the one it has stays

  COLLISION("obj_weapon_projectile", touch_weapon);
  COLLISION("obj_solidstructure", touch_structure);
  COLLISION("obj_Player", touch_player);
  COLLISION("obj_enemy_base", touch_creature);
  COLLISION("obj_world", touch_world);

 protected:
  void make_room(const Instance& other) override;
  void award(Kill kill) override;

 private:
  void leave_seat();
  void take_step(double length);

  bool sat_ = false;  // in the frame before
};
