#include "enemies/corpse_object.h"

#include "console/globals_cheats.h"
#include "core/game_time.h"
#include "core/globals_game.h"
#include "enemies/monster_nightmarish_object.h"
#include "enemies/remains.h"
#include "enemies/soul_object.h"
#include "level/globals_level.h"
#include "render/blood.h"
#include "render/explosion.h"
#include "runtime/clock.h"
#include "runtime/collision.h"
#include "runtime/draw.h"
#include "runtime/sprites.h"
#include "world/ways/checkbox_object.h"

void CorpseObject::created() {
  depth = 2 - y;
  corpse_creation_time_ = clock_time::program_microseconds();
  shadow_sprite = sprite_index;
  shadow_frame = image_index;
  soul.leave_to(*this);
}

void CorpseObject::step() {
  soul_term = soul_existence && global::sorcery_progress;
  if (soul_term) {
    soul.show(*this, soulSaved, e_target);
    if (soulSaved && soul.faded()) soul_existence = false;
  } else {
    soul.hide();
  }
  if (global::game_freeze) return;

  if (!collision::point<CheckboxObject>(x, y)) {
    timer += frame_units();
    if (timer > 15 && image_alpha > 0) image_alpha -= 0.1 * frame_units();
  }
  const double last = sprites::frames(sprite_index) - 1;
  if (image_index < last) {
    image_index += 0.2 * frame_units();
    if (image_index >= last) {
      image_index = last;
      do_corpse_events();
    }
  }
  shadow_frame = image_index;
}

void CorpseObject::do_corpse_events() {
  const bool nightmare = sprite_index == Sprite("spr_NightmareDeath") || sprite_index == Sprite("spr_NightmareGibbed");
  if (nightmare && chance::one_in(67)) return rise();
  if (global::rune_nuke) {
    constexpr double fresh = 3e6;
    if (clock_time::program_microseconds() - corpse_creation_time_ < fresh)
      part_explosion(*this, {.by_player = true, .power = chance::real(0.6, 1), .emitter = e_temp_emitter});
  } else if (image_alpha <= 0) {
    free_soul();
    destroy();
  }
}

// Some nightmares don't end.
void CorpseObject::rise() {
  throw_gibs(*this, sprite_index == Sprite("spr_NightmareGibbed") ? 12 : 25);
  blood_blast(*this);
  MonsterNightmarishObject& risen = create<MonsterNightmarishObject>(x, y, depth);
  take_size(risen, *this);
  sound::play_on(risen.e_temp_emitter, "sound_playerTelefrag1");
  if (!global::cheat_notarget) {
    risen.on_alert = true;
    risen.monster_audio_play(risen.snd_alert);
  }
  destroy();
}

void CorpseObject::free_soul() {
  if (!soul_existence) return;
  SoulObject& freed = create<SoulObject>(x, y, depth);
  freed.soulSaved = soulSaved;
  take_size(freed, *this);
}

void CorpseObject::draw() {
  if (soul_term)
    draw::sprite(soul.soul_sprite, soul.soul_index, x, y,
                 {.xscale = image_xscale, .yscale = image_yscale, .angle = image_angle, .tint = image_blend,
                  .alpha = soul.soul_alpha});
  Super::draw();
}

void CorpseObject::touch_weapon(Instance& weapon) {
  if (soul_term && !soulSaved && soul.destroyed_by(static_cast<WeaponProjectileObject&>(weapon), *this, e_target))
    soul_existence = soul_term = false;
}
