#include "enemies/monster_snowman_object.h"

#include <cmath>
#include <utility>

#include "core/audio_controller.h"
#include "core/game_time.h"
#include "core/globals_camera.h"
#include "core/globals_game.h"
#include "effects/legacy_particles.h"
#include "enemies/remains.h"
#include "enemies/snowmangib_object.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "player/globals_player.h"
#include "player/hit.h"
#include "player/meters.h"
#include "player/player_object.h"
#include "render/blood.h"
#include "render/camera_helpers.h"
#include "runtime/collision.h"
#include "runtime/draw.h"
#include "runtime/motion.h"
#include "runtime/numbers.h"
#include "save/globals_save.h"
#include "world/props/illusionary_snowman_head_object.h"
#include "world/walls/legacy_exit_solid.h"
#include "world/walls/walls.h"

namespace {
constexpr double sight = 225, reach = 24, strength = 33;  // pixels, pixels, and what a blow takes
constexpr double time_between_blows = 30;
}  // namespace

void MonsterSnowmanObject::created() {
  monster_hp = spawnHp = round_half_even(10 + 20.0 * global::gamemode_deathrun);
  e_temp_emitter = Emitter::make(x, y, 100, 400);
  audio_controller().add_emitter(e_temp_emitter);
  depth = -y + 1;
  shadow_sprite = sprite_index;
}

void MonsterSnowmanObject::begin_step() {
  if (!std::exchange(init, true)) {
    spawnHp = monster_hp;
    flags_check(*this);
  }
  e_temp_emitter.move(x, y);
}

void MonsterSnowmanObject::step() {
  const PlayerObject* player = first<PlayerObject>();
  if (ded || !player || global::game_freeze || global::sequence_enabled || global::gui_save) return;
  const double distance = distance_between(x, y, player->x, player->y);
  if (!on_alert) {
    on_alert = distance < sight && !collision::line<SolidwallObject>(x, y, player->x, player->y);
  } else if (distance_between(x, y, global::camera_x + 160, global::camera_y + 120) > sight) {
    creep();
  } else if (distance < reach && (attackTimer += frame_units()) > time_between_blows) {
    strike();
  }
}

void MonsterSnowmanObject::creep() {
  const PlayerObject& player = *first<PlayerObject>();
  motion::potential_step(*this, player.x, player.y, 4 * frame_units(), SolidstructureObject::type());
  depth = -y + 1;
}

void MonsterSnowmanObject::strike() {
  attackTimer = 0;
  sound::play_on(e_temp_emitter, "snd_monster_snowman_attack");
  camera_damage(strength);
  if (!player_can_be_hurt()) return;
  global::player_sanity -= apply_buffs_and_debuffs_to_damage(strength, Meter::sanity);
  global::player_health -= apply_buffs_and_debuffs_to_damage(strength, Meter::health);
  blood_splash(*first<PlayerObject>());
  global::hud_player_hurt = global::pain_start = true;
}

void MonsterSnowmanObject::lose_head(double away) {
  global::partsystem.emit(x, y - 7, pt_blood_splash, 15, blood_color);
  create<IllusionarySnowmanHeadObject>(x, y, depth, [&](IllusionarySnowmanHeadObject& head) {
    head.direction = away;
    take_size(head, *this);
    head.speed = 8;
  });
  ded = true;
  shadow_frame = 1;
  sound::play_on(e_temp_emitter, "snd_monster_snowman_death");
}

void MonsterSnowmanObject::explode() {
  global::partsystem.emit(x, y, pt_blood_splash, 25, blood_color);
  global::partsystem.emit(x, y, pt_blood_blast_smoke, 3, color::white);
  create<CorpseObject>(std::floor(x), std::floor(y), 0, [&](CorpseObject& corpse) {
    corpse.sprite_index = corpse.shadow_sprite = "spr_snowmanCorpse";
    corpse.e_temp_emitter = e_temp_emitter;
    take_size(corpse, *this);
    corpse.soul_existence = false;
  });
  for (int i = 0; i < 6; ++i) throw_gib<SnowmangibObject>(*this);
  sound::play_on(e_temp_emitter, "sound_playerTelefrag1");
  destroy();
}

void MonsterSnowmanObject::touch_weapon(Instance& other) {
  Hit hit(other);
  if (!hit.wounds(*this)) return;
  const double damage = hit.damage_to(!on_alert);
  if (ded || (global::rune_quad && damage > monster_hp)) return explode();
  if ((monster_hp -= damage) <= 0) return lose_head(hit.weapon.direction);
  if (hit.kind == Hit::shot) sound::play(sound_of_flesh());
}

void MonsterSnowmanObject::touch_explosion(Instance& piece) {
  if (!ded) lose_head(piece.direction);
}

void MonsterSnowmanObject::touch_spawn(Instance&) { explode(); }

void MonsterSnowmanObject::touch_world(Instance&) { legacy_exit_solid(*this); }

void MonsterSnowmanObject::touch_gift(Instance& gift) { legacy_exit_solid(*this, {.body = &gift}); }

void MonsterSnowmanObject::draw() { draw::self_with(*this, sprite_index, ded); }
