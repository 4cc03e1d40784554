#pragma once

#include "enemies/enemy_base_object.h"
#include "player/pickable_object.h"
#include "player/stepped_flight.h"

// A small thing that hops, squeaks and swallows whatever lies about. Killed, it gives everything back.
class MonsterSpawnClaudiaObject : public EnemyBaseObject {
  OBJECT(MonsterSpawnClaudiaObject, "obj_monster_spawn_claudia", EnemyBaseObject)
  VARIABLE(ListRef, swallowed_objects, std::make_shared<List>())  // records of their types and variables
  VARIABLE(double, xscale, 1)                           // it is drawn mirrored
  VARIABLE(double, voice_timer, 0)                      // units
  // Others keep their last step in it, which no save needs. This one keeps its speed, and a map may choose that.
  static inline const VariableDeclaration spd_declared_{type(), "spd", &Self::spd};

  MonsterSpawnClaudiaObject();

  void kill();
  void swallow(PickableObject& pickup);

  void created() override;
  void begin_step() override;
  void step() override;
  void draw() override;
  void outside_room() override { kill(); }
  void clean_up() override;

  COLLISION("obj_world", touch_world);
  COLLISION("obj_solidstructure", touch_structure);
  COLLISION("obj_event_gift", touch_gift);
  COLLISION("obj_weapon_projectile", touch_weapon);
  COLLISION("obj_shaft", touch_shaft);
  COLLISION("obj_pickable", touch_pickup);

 private:
  void animate();

  Obstacles obstacles_;
  double previous_x_ = 0, previous_y_ = 0;
  bool bounced_ = false;  // in this frame
  bool jumped_ = false;   // in this turn of the animation
};
