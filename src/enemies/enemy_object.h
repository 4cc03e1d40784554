#pragma once

#include "enemies/enemy_base_object.h"
#include "enemies/monster_kind.h"
#include "player/weapon_projectile_object.h"

// A monster that can be killed. What tells one kind from another stands in the table of kinds; the few that have
// rules of their own add them to the events below.
class EnemyObject : public EnemyBaseObject {
  OBJECT(EnemyObject, "obj_enemy", EnemyBaseObject)
  // How the player killed it: 0 not at all, 1 it fell, 2 it was gibbed, 3 a teleport or an explosion tore it apart.
  VARIABLE(int, killed_by_player, 0)

  EnemyObject() : EnemyObject(monster_kinds::none) {}
  explicit EnemyObject(const MonsterKind& kind);
  const MonsterKind& kind;

  void created() override;
  void step() override;
  void draw() override;
  void clean_up() override;

  // Only weeps. A level is complete without its death; whoever kills it all the same has one more kill to show.
  virtual bool is_harmless() const { return false; }

  bool can_walk() const override { return kind.speed > 0; }

  // It was hurt and knows of the player now.
  void monster_alert();

  void monster_hit(Instance& weapon);  // of the player

  // Where to throw something that flies so many pixels a frame, for it to meet the player.
  double monster_projectile_predict(double shot_step) const;

  COLLISION("obj_enemy_base", touch_creature);
  COLLISION("obj_weapon_projectile", touch_weapon);
  COLLISION("obj_solidstructure", touch_structure);
  COLLISION("obj_Player", touch_player);
  COLLISION("obj_monster_spawn_claudia", touch_spawn);

 protected:
  // What a frame consists of.
  void hunt();  // looks out for the player, and walks
  void monster_move(double speed, const ObjectType* obstacle);  // without an obstacle: through everything
  virtual void monster_attack();
  void show(Sprite cell);  // at the frame of its animation

  bool walked_ = false;  // in the frame before

  // Nothing keeps it from attacking the player, who is nearer than that.
  bool can_attack(double range) const;
  bool sees_no_wall_before(const Instance& other) const;

  void award(Kill kill) override;

 private:
  void strike(const MonsterAttack& attack);
  void be_struck(const Hit& blow);
  void be_shot(const Hit& shot);
  void monster_target();
  void look_out(PlayerObject& player);
  void chase(const PlayerObject* player);
  void monster_target_debug() const;
};
