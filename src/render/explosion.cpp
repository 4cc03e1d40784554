#include "render/explosion.h"

#include <algorithm>
#include <cmath>

#include "console/globals_cheats.h"
#include "effects/legacy_particles.h"
#include "enemies/corpse_object.h"
#include "enemies/kill_awards.h"
#include "enemies/monster_phantom_object.h"
#include "enemies/monster_snowman_object.h"
#include "enemies/npc_object.h"
#include "enemies/remains.h"
#include "enemies/snowmangib_object.h"
#include "enemies/soul_object.h"
#include "level/globals_level.h"
#include "level/spawn_score.h"
#include "player/globals_player.h"
#include "player/meters.h"
#include "player/player_object.h"
#include "render/blood.h"
#include "render/camera_helpers.h"
#include "render/dev_controller_bot_object.h"
#include "render/part_explo_piece_object.h"
#include "runtime/collision.h"
#include "runtime/numbers.h"
#include "world/levelflow/level_exit.h"

namespace {

void tear_apart(const Instance& victim, double from_x, double from_y) {
  blood_blast(victim);
  const double away = direction_to(from_x, from_y, victim.x, victim.y);
  for (int i = 0; i < 15; ++i) {
    GibObject& gib = throw_gib(victim);
    gib.spd = chance::real(12, 18);
    gib.direction = away + chance::whole(-37, 37);
  }
  throw_blood(victim.x, victim.y, 45);
  legacy_add_decal("spr_decal_gore", 0, victim.x, victim.y, victim.image_xscale, victim.image_yscale);
}

void burst_snowman(MonsterSnowmanObject& snowman) {
  global::partsystem.emit(snowman.x, snowman.y, pt_blood_splash, 25, blood_color);
  global::partsystem.emit(snowman.x, snowman.y, pt_blood_blast_smoke, 3, color::white);
  legacy_add_decal("spr_decal_gore", 0, snowman.x, snowman.y, snowman.image_xscale, snowman.image_yscale);
  for (int i = 0; i < 10; ++i) {
    SnowmangibObject& gib = throw_gib<SnowmangibObject>(snowman);
    gib.depth = snowman.depth;
    gib.spd = chance::real(12, 18);
  }
  sound::play_on(snowman.e_temp_emitter, "sound_playerTelefrag1");
  snowman.destroy();
}

// Where it happens. Who caused it may be gone before it is over.
struct Blast {
  double x, y, radius;

  template <class Victim, class Deed>
  void each(Deed&& deed) const {
    for (Victim& victim : all<Victim>())
      if (distance_between(x, y, victim.x, victim.y) <= radius) deed(victim);
  }
};

void show_blast(const Blast& blast, double power, Emitter emitter) {
  constexpr double most_pieces = 1000;
  const int pieces = static_cast<int>(std::clamp(10 * power, 1.0, most_pieces));
  const double around = blast.radius / 4, size = std::sqrt(power);
  for (int i = 0; i < pieces; ++i)
    create<PartExploPieceObject>(blast.x + chance::real(-around, around), blast.y + chance::real(-around, around), 0,
                                 [&](PartExploPieceObject& piece) { piece.speed_multiplier = 0.9 + power / 10; });
  global::partsystem.emit(blast.x, blast.y, pt_explosion_center, 2);
  if (emitter)
    sound::play_on(emitter, "sound_FX_explosion1");
  else
    sound::play("sound_FX_explosion1");
  legacy_add_decal("spr_decal_scorchbig", 0, blast.x, blast.y, size, size);
}

void hit_monsters(const Blast& blast, bool by_player) {
  int kills = 0;
  blast.each<EnemyObject>([&](EnemyObject& monster) {
    if (!monster.is<MonsterPhantomObject>()) {
      tear_apart(monster, blast.x, blast.y);
      if (by_player) {
        monster.killed_by_player = 3;
        spawn_score(monster, 50);
      }
      take_size(create<SoulObject>(monster.x, monster.y, monster.depth), monster);
      ++kills;
    }
    monster.destroy();
  });
  if (by_player) award_carnage(kills, "STAT_KILLS_EXPLOSED");
}

void hit_people_and_corpses(const Blast& blast) {
  blast.each<NPCObject>([&](NPCObject& person) {
    tear_apart(person, blast.x, blast.y);
    take_size(create<SoulObject>(person.x, person.y, person.depth), person);
    person.destroy();
  });
  blast.each<CorpseObject>([&](CorpseObject& corpse) {
    tear_apart(corpse, blast.x, blast.y);
    corpse.free_soul();
    corpse.destroy();
  });
}

void hit_player(const Instance& center, const Blast& blast, double damage, bool staged) {
  PlayerObject* player = first<PlayerObject>();
  if (!player) return;
  const Box body = center.box();
  const double gap = body.empty() ? collision::gap(*player, blast.x, blast.y) : collision::gap(*player, center);
  if (gap > blast.radius && player != &center) return;
  camera_damage(damage);
  const bool is_part_of_scene = staged && global::sequence_enabled && !level_is_over();
  if (player != &center && !is_part_of_scene && !player_can_be_hurt()) return;
  if (global::player_health > damage) {
    global::player_health -= damage;
    global::pain_start = true;
  } else if (!global::cheat_godmode) {
    global::player_health = 0;
    tear_apart(*player, blast.x, blast.y);
    player->telefraged = true;
  }
}

}  // namespace

void part_explosion(Instance& center, const Explosion& explosion) {
  const double damage = apply_buffs_and_debuffs_to_damage(explosion.damage, Meter::health);
  const double power = explosion.power > 0 ? explosion.power : 1;
  const Blast blast{center.x, center.y, 75 * std::sqrt(power)};
  show_blast(blast, power, explosion.emitter);
  hit_monsters(blast, explosion.by_player);
  hit_people_and_corpses(blast);
  hit_player(center, blast, damage, explosion.staged);
  blast.each<MonsterSnowmanObject>(burst_snowman);
}
