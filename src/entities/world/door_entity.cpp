#include "entities/world/door_entity.h"

#include <algorithm>

#include "core/game_time.h"
#include "core/globals_game.h"
#include "core/preferences.h"
#include "enemies/enemy_projectile_object.h"
#include "enemies/monster_phantom_object.h"
#include "entities/screen/open_talk.h"
#include "entities/targets.h"
#include "level/controller_object.h"
#include "level/score_number_object.h"
#include "player/globals_inventory.h"
#include "player/globals_player.h"
#include "player/melee_projectile_object.h"
#include "player/player_object.h"
#include "player/player_voices.h"
#include "player/shaft_object.h"
#include "runtime/collision.h"
#include "runtime/draw.h"
#include "text/messages.h"

namespace {

struct Lock {
  bool* key;  // whether the player holds it
  int color;
};

Lock lock_of(int kind) {
  switch (kind) {
    case 1: return {&global::inventory_key_steel, 12827045};
    case 2: return {&global::inventory_key_brass, 5614275};
    default: return {&global::inventory_key_copper, 3296200};
  }
}

bool spend_custom_key(int color) {
  List& keys = *global::inventory_key_custom;
  const auto held = std::ranges::find_if(keys, [&](const Value& key) { return key.number() == color; });
  if (held == keys.end()) return false;
  keys.erase(held);
  return true;
}

}  // namespace

DoorEntity::DoorEntity() {
  e_refresh = -1;
  e_sprite.name = e_mask = "spr_Door_Indust";
  e_sprite.frames = 4;
  e_sprite.anim = 0.2;
  e_sound = "sound_doorOpen3";
  e_usedistance = 32;
  e_usetype = 7;
}

void DoorEntity::step() {
  if (global::game_freeze) return;
  const bool was_locked = locked();
  take_shape();
  keep_wall();
  if (was_locked) look_for_key();
  if (e_activated) {
    if (was_locked)
      answer_locked();
    else
      move();
  }
  e_block = false;
  count_down();
  offer_use();
  note_touches();
}

void DoorEntity::keep_wall() {
  if (e_temp_block || !needs_use() || lets_pass()) {
    if (e_temp_wall) e_temp_wall->destroy();
    return;
  }
  if (!e_temp_wall)
    e_temp_wall = create<DoorwallObject>(x, y, depth, [&](DoorwallObject& wall) { wall.e_temp_owner = this; });
  DoorwallObject& wall = *e_temp_wall;
  wall.mask_index = mask_index();
  wall.depth = e_depth - 1;
  wall.x = x();
  wall.y = y();
}

// Who carries the key needs only come near.
void DoorEntity::look_for_key() {
  const PlayerObject* player = first<PlayerObject>();
  const bool near = player && collision::gap(*player, x, y) < e_door_lockDist;
  bool opens;
  if (e_door_key == 4) {
    e_temp_key = e_door_key_color;
    opens = near && spend_custom_key(e_door_key_color);
  } else {
    const Lock lock = lock_of(e_door_key);
    e_temp_key = lock.color;
    opens = near && *lock.key;
    if (opens) *lock.key = false;
  }
  if (!opens) return;
  play_from_here("sound_keyUnlock");
  e_door_key = 0;
}

void DoorEntity::answer_locked() {
  e_activated = false;
  play_from_here("sound_doorLocked");
  // Who is just reading what she thinks of this door needs no second answer.
  const PlayerObject* player = first<PlayerObject>();
  if (player && global::player_sanity > 20 && !somebody_talks()) player_remarks(player->player_voice_locked);
}

void DoorEntity::move() {
  if (hint_) hint_->destroy();
  if (!e_door_open)
    open_further();
  else if (!e_block || e_toggle || e_useonly)
    close_further();
}

void DoorEntity::open_further() {
  const double open_frame = e_sprite.last_frame();
  if (e_sprite.image < open_frame) {
    if (e_sprite.image == 0) play_sound_here();
    e_sprite.image += frame_units() * e_sprite.anim;
  }
  if (e_sprite.image < open_frame) return;
  entity_set_refresh();
  finish(true);
  e_sprite.image = open_frame;
}

void DoorEntity::close_further() {
  if (e_sprite.image > 0) {
    if (e_sprite.image == e_sprite.last_frame()) play_sound_here();
    e_sprite.image = std::max(0.0, e_sprite.image - frame_units() * e_sprite.anim);
  }
  if (e_sprite.image == 0) finish(false);
}

// What it fires at once finds it still on its way, and can't set it off again.
void DoorEntity::finish(bool opened) {
  if (opened ? e_door_openAct : e_door_closeAct) fire_after_delay();
  e_door_open = opened;
  e_activated = false;
}

void DoorEntity::rested() {
  if (e_door_open && e_sprite.image == e_sprite.last_frame()) entity_activate();
}

void DoorEntity::offer_use() {
  if (!e_allowplayer || e_temp_block || !needs_use() || moves() || !used()) return;
  if (e_toggle)
    tell_that_it_opens_elsewhere();
  else
    entity_activate();
}

void DoorEntity::tell_that_it_opens_elsewhere() {
  if (global::config_hints) {
    ScoreNumberObject& hint = create<ScoreNumberObject>(x, y + 2, 0);
    hint.col = color::white;
    hint.alpha = 2.5;  // a sentence takes longer to read than a score
    hint.text = text::extra_misc[global::config_language][e_door_open ? text::notice::closes_elsewhere
                                                                           : text::notice::opens_elsewhere];
    hint_ = hint;
  }
  play_from_here("sound_doorLocked");
}

// A door never gets its wall back while somebody stands in it. Who comes out of a teleport doesn't count: that may
// have ended inside the wall.
void DoorEntity::note_touches() {
  e_temp_block = e_term_collied_with_player_ ? global::player_is_suspected_in_teleportation <= 0
                                             : e_term_collied_with_something_;
  e_term_collied_with_something_ = e_term_collied_with_player_ = false;
}

void DoorEntity::touch_player(Instance&) {
  if (!e_temp_wall || global::player_teleport) e_term_collied_with_player_ = e_term_collied_with_something_ = true;
  be_walked_into();
}

void DoorEntity::touch_creature(Instance& creature) {
  if (creature.is<MonsterPhantomObject>()) return;
  e_term_collied_with_something_ = true;
  be_walked_into();
}

void DoorEntity::be_walked_into() {
  if (moves())
    e_door_open = false;  // one that was closing opens again
  else if (needs_use())
    return;
  else if (e_door_open)
    e_block = true;
  else
    entity_activate();
}

void DoorEntity::be_hit(Hit& hit) {
  if (hit.spent() || hit.kind == Hit::blast || hit.kind == Hit::gore) return;
  if (sets_off(hit)) {
    be_opened_by(hit);
  } else if (hit.kind != Hit::teleball) {
    if (stops_shots()) hit.stop();
  } else if (!e_door_open && !lets_pass()) {
    if (e_collision && !e_temp_wall) hit.bounce_off(*this);
  } else if (moves()) {
    e_door_open = false;
  }
}

void DoorEntity::be_opened_by(Hit& hit) {
  e_term_collied_with_something_ = true;
  if (!moves() && !e_door_open)
    be_set_off(hit);
  else if (hit.kind == Hit::teleball)
    e_door_open = false;
}

void DoorEntity::play_from_here(Sound sound) const { sound::play_at(x, y, sound, {}, sound_reach()); }

void DoorEntity::draw() {
  Super::draw();
  if (locked())
    draw::sprite("spr_doorLocker", 0, x + e_lock_ox, y + e_lock_oy,
                 {.xscale = e_lock_xscale, .yscale = e_lock_yscale, .angle = image_angle, .tint = e_temp_key,
                  .alpha = e_lock_alpha});
}

void DoorEntity::clean_up() {
  if (e_temp_wall) e_temp_wall->destroy();
  Super::clean_up();
}
