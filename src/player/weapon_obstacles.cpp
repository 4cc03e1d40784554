#include "player/weapon_obstacles.h"

#include "enemies/enemy_object.h"
#include "enemies/monster_snowman_object.h"
#include "enemies/monster_spawn_claudia_object.h"
#include "enemies/npc_object.h"
#include "world/walls/walls.h"

const Obstacles& weapon_obstacles() {
  static const Obstacles types{&SolidwallObject::type(), &EnemyObject::type(), &MonsterSnowmanObject::type(),
                               &NPCObject::type(), &MonsterSpawnClaudiaObject::type()};
  return types;
}
