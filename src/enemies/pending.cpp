#include "enemies/abel_dance_object.h"
#include "enemies/abel_wounded_object.h"
#include "enemies/corpse_object.h"
#include "enemies/gas_object.h"
#include "enemies/mass_object.h"
#include "enemies/monster_exhausted_claudia_object.h"
#include "enemies/monster_exhausted_dismas_object.h"
#include "enemies/monster_exhausted_gestas_object.h"
#include "enemies/monster_flyingwraith_object.h"
#include "enemies/monster_horror_object.h"
#include "enemies/monster_howling_object.h"
#include "enemies/monster_impendent_object.h"
#include "enemies/monster_lantern_object.h"
#include "enemies/monster_lost_object.h"
#include "enemies/monster_nightmare_object.h"
#include "enemies/monster_nightmarish_object.h"
#include "enemies/monster_phantom_object.h"
#include "enemies/monster_snowman_object.h"
#include "enemies/monster_spawn_claudia_object.h"
#include "enemies/monster_wandering_object.h"
#include "enemies/monster_wraith_object.h"
#include "enemies/nightmare_spawn_object.h"
#include "enemies/nightmarish_hook_object.h"
#include "enemies/nightmarish_pike_object.h"
#include "enemies/slime_nightmare_object.h"
#include "enemies/snowmangib_object.h"
#include "enemies/soul_object.h"
#include "enemies/wraith_pike_object.h"
#include "render/blood_splash_object.h"
#include "render/explosion.h"
#include "render/explosion_object.h"
#include "render/part_explo_piece_object.h"
#include "render/part_scorch_emitter_object.h"
#include "render/part_scorch_object.h"

// What the next changes fill in.
void EnemyBaseObject::created() {}
void EnemyBaseObject::begin_step() {
  if (!std::exchange(init, true)) flags_check(*this);
}
void EnemyBaseObject::clean_up() {}
void EnemyBaseObject::set_position(double, double) {}
bool EnemyBaseObject::wayfind(int) { return false; }
void EnemyBaseObject::stand() {}
PlayingSound EnemyBaseObject::monster_audio_play(Sound) { return {}; }
void EnemyBaseObject::touch_floor(Instance&) {}
void EnemyBaseObject::touch_world(Instance&) {}
void EnemyBaseObject::touch_gift(Instance&) {}
EnemyObject::EnemyObject(const MonsterKind& kind) : kind(kind) {}
void EnemyObject::created() {}
void EnemyObject::step() {}
void EnemyObject::draw() { Instance::draw(); }
void EnemyObject::clean_up() {}
void EnemyObject::monster_alert() {}
void EnemyObject::monster_hit(WeaponProjectileObject&) {}
void EnemyObject::monster_death(bool) { destroy(); }
void EnemyObject::monster_death_violent(double, bool) { destroy(); }
void EnemyObject::monster_telefrag(bool) { destroy(); }
void EnemyObject::touch_creature(Instance&) {}
void EnemyObject::touch_weapon(Instance&) {}
void EnemyObject::touch_structure(Instance&) {}
void EnemyObject::touch_player(Instance&) {}
void EnemyObject::touch_spawn(Instance&) {}
void MonsterHorrorObject::step() {}
void NightmareHunter::step() {}
void NightmareHunter::draw() { Instance::draw(); }
MonsterExhaustedObject::MonsterExhaustedObject(const MonsterKind& kind) : Super(kind) {}
void GibObject::do_splash() {}
void MassObject::burn() {}
EnemyProjectileObject::EnemyProjectileObject() {}
void SlimeObject::collide() {}
void WraithPikeObject::collide() {}
void NightmarishPikeObject::collide() {}
void NightmarishHookObject::collide() {}
void NightmarishHookObject::hit() {}
void part_explosion(Instance&, const Explosion&) {}
