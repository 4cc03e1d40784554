#include "enemies/abel_dance_object.h"

#include <cmath>

#include "core/audio_controller.h"
#include "core/game_time.h"
#include "enemies/remains.h"
#include "player/hit.h"
#include "render/blood.h"
#include "runtime/draw.h"
#include "runtime/sprites.h"

void AbelDanceObject::created() {
  x = std::floor(x);
  y = std::floor(y);
  shadow_sprite = sprite_index;
  emitter_ = Emitter::make(x, y, 100, 350);
  audio_controller().add_emitter(emitter_);
  party.light_lamp(*this);
}

void AbelDanceObject::draw() {
  depth = -y;
  shadow_frame = image_indexx;
  draw::self_with(*this, sprite_index, image_indexx);
  image_indexx += 0.29 * world_units();
  if (image_indexx >= sprites::frames(sprite_index)) image_indexx = 0;
  party.go_on(*this);
}

void AbelDanceObject::touch_weapon(Instance& weapon) {
  if (!Hit(weapon).wounds(*this)) return;
  sound::play(sound_of_flesh());
  sound::play_on(emitter_, "snd_violence_gore");
  leave("spr_AbelDeath");
}

void AbelDanceObject::touch_player(Instance&) {
  sound::play_on(emitter_, "sound_playerTelefrag1");
  throw_gibs(*this, 25);
  blood_blast(*this);
  leave("spr_fleshGore");
}

void AbelDanceObject::leave(Sprite remains) {
  create<CorpseObject>(x, y, 0, [&](CorpseObject& corpse) {
    corpse.sprite_index = remains;
    take_size(corpse, *this);
  });
  destroy();
}
