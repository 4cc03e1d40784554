#pragma once

#include "enemies/enemy_base_object.h"
#include "enemies/monster_kind.h"
#include "player/weapon_projectile_object.h"
#include "runtime/numbers.h"

// A monster that can be killed. What tells one kind from another stands in the table of kinds; the few that have
// rules of their own override the steps below.
class EnemyObject : public EnemyBaseObject {
  OBJECT(EnemyObject, "obj_enemy", EnemyBaseObject)
  // How the player killed it: 0 not at all, 1 it fell, 2 it was gibbed, 3 a teleport or an explosion tore it apart.
  VARIABLE_NOT_SAVED(int, killed_by_player, 0)

  EnemyObject() : EnemyObject(monster_kinds::none) {}
  explicit EnemyObject(const MonsterKind& kind);
  const MonsterKind& kind;

  void created() override;
  void step() override;
  void draw() override;
  void clean_up() override;

  // It was hurt and knows of the player now.
  void monster_alert();

  void monster_hit(WeaponProjectileObject& weapon);

  // The ways to die. Each leaves its remains and removes the monster.
  void monster_death(bool by_player = false);
  void monster_death_violent(double direction, bool by_player = false);  // blown to pieces, that way
  void monster_death_violent() { monster_death_violent(chance::whole(0, 360)); }
  void monster_telefrag(bool by_player = false);

  COLLISION("obj_enemy_base", touch_creature);
  COLLISION("obj_weapon_projectile", touch_weapon);
  COLLISION("obj_solidstructure", touch_structure);
  COLLISION("obj_Player", touch_player);
  COLLISION("obj_monster_spawn_claudia", touch_spawn);
};
