#include "enemies/monster_spawn_claudia_object.h"

#include <cmath>
#include <utility>

#include "core/game_time.h"
#include "core/globals_game.h"
#include "effects/legacy_particles.h"
#include "enemies/abel_dance_object.h"
#include "enemies/enemy_object.h"
#include "enemies/monster_snowman_object.h"
#include "enemies/npc_object.h"
#include "level/destroy_silently.h"
#include "player/hit.h"
#include "player/player_object.h"
#include "player/shaft_object.h"
#include "render/blood.h"
#include "runtime/draw.h"
#include "runtime/numbers.h"
#include "runtime/room.h"
#include "runtime/sprites.h"
#include "world/props/event_gift_object.h"
#include "world/walls/legacy_exit_solid.h"
#include "world/walls/walls.h"

MonsterSpawnClaudiaObject::MonsterSpawnClaudiaObject() {
  monster_hp = 1;
  obstacles_ = {&WorldObject::type(),  &MonsterSnowmanObject::type(), &PlayerObject::type(),
                &NPCObject::type(),    &EnemyObject::type(),          &LegacyVoidwallObject::type(),
                &AbelDanceObject::type(), &EventGiftObject::type()};
}

void MonsterSpawnClaudiaObject::created() {
  Super::created();
  spd = 4;
  direction = chance::whole(0, 360);
  voice_timer = chance::whole(45, 110);
  legacy_exit_solid(*this);
  stand();
  previous_x_ = x;
  previous_y_ = y;
}

void MonsterSpawnClaudiaObject::begin_step() {
  Super::begin_step();
  bounced_ = false;
}

void MonsterSpawnClaudiaObject::step() {
  if (global::game_freeze) return;
  stepped_flight(*this, frame_units() * spd, obstacles_, previous_x_, previous_y_);
  depth = -y - 16;
  animate();
  xscale = offset_x(speed, direction) > 0 ? 1 : -1;
  if (!run_out(voice_timer)) return;
  constexpr Sound voices[] = {"snd_monster_spawn_claudia_voice1", "snd_monster_spawn_claudia_voice2",
                              "snd_monster_spawn_claudia_voice3"};
  sound::play_on(e_temp_emitter, chance::choose(voices));
  voice_timer = chance::whole(60, 110);
}

void MonsterSpawnClaudiaObject::animate() {
  image_indexx += 0.5 * frame_units();
  if (image_indexx >= 6 && !std::exchange(jumped_, true))
    sound::play_on(e_temp_emitter, "snd_monster_spawn_claudia_jump");
  if (image_indexx >= sprites::frames(sprite_index)) {
    image_indexx = 0;
    jumped_ = false;
  }
  shadow_sprite = sprite_index;
  shadow_frame = image_indexx;
}

void MonsterSpawnClaudiaObject::draw() { draw::sprite(sprite_index, image_indexx, x, y, {.xscale = xscale}); }

void MonsterSpawnClaudiaObject::touch_structure(Instance& other) {
  if (global::game_freeze || std::exchange(bounced_, true)) return;
  constexpr Sound bounces[] = {"snd_monster_spawn_claudia_bounce1", "snd_monster_spawn_claudia_bounce2",
                               "snd_monster_spawn_claudia_bounce3", "snd_monster_spawn_claudia_bounce4"};
  sound::play_on(e_temp_emitter, chance::choose(bounces));
  bounce_off(*this, other, previous_x_, previous_y_);
}

void MonsterSpawnClaudiaObject::touch_world(Instance& world) { touch_structure(world); }

void MonsterSpawnClaudiaObject::touch_gift(Instance& gift) { touch_structure(gift); }

void MonsterSpawnClaudiaObject::touch_weapon(Instance& other) {
  WeaponProjectileObject& weapon = static_cast<WeaponProjectileObject&>(other);
  if (weapon.collied) return;
  weapon.collide();
  kill();
}

void MonsterSpawnClaudiaObject::touch_shaft(Instance& shaft) { static_cast<ShaftObject&>(shaft).collide(); }

void MonsterSpawnClaudiaObject::touch_pickup(Instance& pickup) { swallow(static_cast<PickableObject&>(pickup)); }

void MonsterSpawnClaudiaObject::swallow(PickableObject& pickup) {
  const Value swallowed = Value::record();
  Record& record = *swallowed.as_record();
  for (const std::string& name : pickup.variable_names()) record[name] = pickup.get(name);
  record["type"] = pickup.object_type().name();  // whatever a map has called so
  swallowed_objects->push_back(swallowed);
  sound::play_on(e_temp_emitter, "snd_monster_spawn_claudia_swallow");
  destroy_silently(pickup);
}

void MonsterSpawnClaudiaObject::kill() {
  constexpr Sound deaths[] = {"snd_monster_spawn_claudia_death1", "snd_monster_spawn_claudia_death2",
                              "snd_monster_spawn_claudia_death3", "snd_monster_spawn_claudia_death4"};
  sound::play(sound_of_flesh());
  sound::play_on(e_temp_emitter, "snd_monster_spawn_claudia_squeak");
  sound::play_on(e_temp_emitter, chance::choose(deaths));
  global::partsystem.emit(x, y, pt_blood_splash, 50, blood_color);
  throw_blood(x, y, chance::whole(15, 30));
  destroy();
}

void MonsterSpawnClaudiaObject::clean_up() {
  Super::clean_up();
  if (room::ending() || !swallowed_objects) return;
  const List swallowed = std::move(*swallowed_objects);
  swallowed_objects->clear();
  const Instance* last = nullptr;
  int given_back = 0;
  for (const Value& entry : swallowed) {
    const Record* record = entry.as_record();
    const ObjectType* type = record ? ObjectType::named(record->get("type").as_text()) : nullptr;
    if (!type) continue;
    Record values = *record;
    values.erase("type");
    Instance& pickup = create_with(*type, std::floor(x), std::floor(y), depth, values);
    pickup.direction = chance::whole(0, 360);
    pickup.speed = std::log(++given_back);  // the more, the wider they scatter
    last = &pickup;
  }
  if (last) part_item_drop(*last);
}
