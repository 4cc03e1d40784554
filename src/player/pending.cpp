#include "enemies/monster_snowman_object.h"
#include "enemies/npc_object.h"
#include "enemies/enemy_object.h"
#include "player/combat_system_object.h"
#include "player/fireball_object.h"
#include "player/item_object.h"
#include "player/key_object.h"
#include "player/knife_attack_object.h"
#include "player/needle_attack_object.h"
#include "player/plasmaball_object.h"
#include "player/player_object.h"
#include "player/shaft_object.h"
#include "player/sigil_object.h"
#include "player/teleball_object.h"
#include "player/wrench_attack_object.h"
#include "world/solidwall_object.h"

// What the next changes fill in.

ShaftObject::ShaftObject() {}
void ShaftObject::created() {}
void ShaftObject::input() {}
void ShaftObject::step() {}
void ShaftObject::destroyed() {}
void ShaftObject::collide() {}
void ShaftObject::manual_burst() {}
void ShaftObject::touch_target(Instance&) {}
void ShaftObject::touch_enemy(Instance&) {}
void ShaftObject::touch_wall(Instance&) {}
void ShaftObject::touch_snowman(Instance&) {}

