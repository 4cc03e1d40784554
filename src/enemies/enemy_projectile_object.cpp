#include "enemies/enemy_projectile_object.h"

#include "player/player_object.h"
#include "world/walls/walls.h"

EnemyProjectileObject::EnemyProjectileObject() {
  obstacles = {&SolidwallObject::type(), &PlayerObject::type()};
  image_speed = 0;
}

void EnemyProjectileObject::step() {
  Super::step();
  depth = -y - 16;
}

void EnemyProjectileObject::touch_wall(Instance&) { collide(); }
