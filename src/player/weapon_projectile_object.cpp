#include "player/weapon_projectile_object.h"

#include "player/weapon_obstacles.h"

WeaponProjectileObject::WeaponProjectileObject() { obstacles = weapon_obstacles(); }
