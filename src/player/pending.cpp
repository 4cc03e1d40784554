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
void PlayerObject::created() {}
void PlayerObject::clean_up() {}
void PlayerObject::draw() {}
void PlayerObject::set_joystick_move(double, double) {}
void PlayerObject::teleport_materialize(double, bool) {}
void PlayerObject::start_infection() {}
void PlayerObject::do_panic(double) {}
bool PlayerObject::player_set_character() { return true; }
void PlayerObject::draw_custom_character(bool, double, double, double, double, double, double, double, double) {}
void PlayerObject::draw_preset_character(bool, double, double, double, double, double, double, double, double) {}

void LegacyProjectileObject::created() {}
void LegacyProjectileObject::step() {}
void LegacyProjectileObject::ricochet(const Instance&) {}
WeaponProjectileObject::WeaponProjectileObject() {}
void RangedProjectileObject::input() {}
void RangedProjectileObject::step() {}
void RangedProjectileObject::collide() {}
void RangedProjectileObject::manual_burst() {}
void MeleeProjectileObject::created() {}
void MeleeProjectileObject::step() {}
void MeleeProjectileObject::draw() {}
void MeleeProjectileObject::destroyed() {}
void MeleeProjectileObject::touch_wall(Instance&) {}
FireballObject::FireballObject() {}
void FireballObject::created() {}
void FireballObject::step() {}
void FireballObject::apply_modifier() {}
void FireballObject::touch_wall(Instance&) {}
PlasmaballObject::PlasmaballObject() {}
void PlasmaballObject::created() {}
void PlasmaballObject::step() {}
void PlasmaballObject::manual_burst() {}
void PlasmaballObject::touch_wall(Instance&) {}
TeleballObject::TeleballObject() {}
void TeleballObject::created() {}
void TeleballObject::begin_step() {}
void TeleballObject::input() {}
void TeleballObject::step() {}
void TeleballObject::destroyed() {}
void TeleballObject::clean_up() {}
void TeleballObject::manual_burst() {}
void TeleballObject::do_bounce(const Instance&) {}
void TeleballObject::touch_wall(Instance&) {}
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

void PickableObject::created() {}
void PickableObject::begin_step() { flags_check(*this); }
void PickableObject::step() {}
void PickableObject::draw() {}
void PickableObject::room_end() {}
void PickableObject::clean_up() {}
void PickableObject::ricochet(const Instance&) {}
void PickableObject::vox_setup(Sprite) {}
void PickableObject::vox_draw3d() const {}
void PickableObject::touch_world(Instance&) {}
void ItemObject::created() {}
void ItemObject::clean_up() {}
void ItemObject::pickup() {}
void KeyObject::created() {}
void KeyObject::end_step() {}
void KeyObject::pickup() {}
void SigilObject::destroy() { Instance::destroy(); }
