#include <algorithm>
#include <cmath>
#include <span>

#include "core/ambient_loop.h"
#include "core/game_time.h"
#include "core/globals_game.h"
#include "core/kinds.h"
#include "player/globals_player.h"
#include "player/hit.h"
#include "player/melee_projectile_object.h"
#include "player/meters.h"
#include "player/player_object.h"
#include "render/blood.h"
#include "runtime/numbers.h"
#include "runtime/sprites.h"
#include "world/props/interact_object.h"

namespace {

constexpr Sound men[] = {"sound_FX_martyr_male1", "sound_FX_martyr_male2", "sound_FX_martyr_male3",
                         "sound_FX_martyr_male4"};
constexpr Sound women[] = {"sound_FX_martyr_female1", "sound_FX_martyr_female2", "sound_FX_martyr_female3",
                           "sound_FX_martyr_female4", "sound_FX_martyr_female5", "sound_FX_martyr_female6"};
constexpr int silent = 0, man = 1, woman = 2, any_voice = -1;

// Somebody in chains who can't die. They bleed when they are hit, and most cry out from time to time: whoever stands
// near loses a bit of sanity.
class InteractChainCorpse1Object : public InteractObject {
  OBJECT(InteractChainCorpse1Object, "obj_interact_chainCorpse1", InteractObject)
  CURSOR_NAME(74)
  VARIABLE(Sound, sound, "sound_FX_chainedmartyr")  // is always heard
  VARIABLE(int, suffering_time_min, 1800)           // units from one cry to the next
  VARIABLE(int, suffering_time_max, 3600)
  VARIABLE(double, suffering_timer, 0)  // until then
  VARIABLE(int, suffering_sound, any_voice)  // 0 never cries, 1 is a man, 2 a woman; chance decides unless a map does

  void created() override {
    Super::created();
    frames_ = sprites::frames(sprite_index);
    show_frame(chance::whole(0, frames_ - 1));
    if (suffering_sound == any_voice) suffering_sound = chance::whole(silent, woman);
    suffering_timer = chance::whole(0, 3600);
    emitter_ = Emitter::make(x, y);
  }
  void step() override {
    const double frame = image_index + chance::real(0.001, 0.4) * world_units();
    show_frame(frame < frames_ ? frame : 0);
    if (global::game_freeze) return;
    ambient_.play(*this, emitter_, sound);
    if (const auto cries = voice(); !cries.empty() && (suffering_timer -= frame_units()) <= 0) cry(cries);
  }
  void clean_up() override { emitter_.free(); }

  TAKES_HITS {
    if (!hit.by_weapon() || !hit.strikes_prop()) return;
    blood_splash(*this);
    sound::play_on(emitter_, sound_of_flesh());
  }

 protected:
  Emitter emitter_;

 private:
  std::span<const Sound> voice() const {
    if (suffering_sound == man) return men;
    if (suffering_sound == woman) return women;
    return {};
  }
  void cry(std::span<const Sound> cries) {
    constexpr double earshot = 96;
    sound::play_on(emitter_, chance::choose(cries));
    const PlayerObject* player = first<PlayerObject>();
    if (player && collision::gap(*this, *player) <= earshot) global::sanity_damage += 1.25;
    suffering_timer = chance::whole(suffering_time_min, suffering_time_max);
  }

  int frames_ = 1;
  AmbientLoop ambient_;
};

KIND(InteractChainCorpse2Object, "obj_interact_chainCorpse2", InteractChainCorpse1Object)

class InteractCorpsePikeObject : public InteractChainCorpse1Object {
  OBJECT(InteractCorpsePikeObject, "obj_interact_corpsePike", InteractChainCorpse1Object)

  InteractCorpsePikeObject() {
    sound = "sound_FX_massdrip";
    shadow_bottom = true;
  }

  void created() override {
    constexpr Sprite looks[] = {"spr_cycler_PikeCorpse1", "spr_cycler_PikeCorpse2"};
    sprite_index = chance::choose(looks);
    Super::created();
  }
};

// A friend in chains. Whoever hits him loses sanity as long as the blow lasts, though not the last of it.
class InteractChainGestasObject : public InteractChainCorpse1Object {
  OBJECT(InteractChainGestasObject, "obj_interact_chainGestas", InteractChainCorpse1Object)
  CURSOR_NAME(26)
  VARIABLE(Sound, interactFX, "sound_FX_scream_m1")
  VARIABLE(bool, first_time, true)  // he screams for sure

  InteractChainGestasObject() { suffering_sound = silent; }
  void be_hit(Hit& hit) override {
    if (!hit.spent()) {
      if (hit.kind == Hit::shot) accuse(1);
      if (hit.kind == Hit::blow) accuse(moments_of_blow());
    }
    Super::be_hit(hit);
  }

 private:
  // A shot hurts for one moment, a blow for nine, which its frames share. In the first of them it touches nobody yet.
  static double moments_of_blow() {
    const double frame = frame_units();
    return 9 * std::min(1.0, frame / (MeleeProjectileObject::lasts - frame));
  }
  void accuse(double moments) {
    global::player_sanity -= apply_buffs_and_debuffs_to_damage(5 * moments, Meter::sanity, true);
    const bool screams = std::exchange(first_time, false) || chance::real(1) > std::pow(2.0 / 3, moments);
    if (screams && !sound::playing(scream_)) scream_ = sound::play_on(emitter_, interactFX);
  }

  PlayingSound scream_;
};

NAMED_KIND(25, InteractChainDismasObject, "obj_interact_chainDismas", InteractChainGestasObject,
           sound = "sound_FX_massdrip", interactFX = "sound_FX_scream_m2")

}  // namespace
