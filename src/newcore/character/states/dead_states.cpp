#include "newcore/character/states/dead_states.h"

#include "newcore/character/character_body.h"
#include "newcore/character/character_object.h"

void CharacterStateDead::enter_state() {
  is_solid_ = character.solid;
  character.solid = false;
  update_animation_direction(true);
  body.sprite_manager.reset_animation();
  sound::stop(body.audio_manager.voice);
}

void CharacterStateDead::update_state(double step) { body.sprite_manager.play_animation(false, step); }

void CharacterStateDead::exit_state() {
  character.solid = is_solid_;
  character.heal_all();
}

CharacterStateDeadGibbed::CharacterStateDeadGibbed(CharacterBody& body)
    : CharacterStateDead(body, body.file->animation.death.gibbed) {}

void CharacterStateDeadGibbed::splatter_set(const Instance* dealer, double spread) {
  splatter_dealer_ = dealer;
  splatter_spread_ = spread;
}

void CharacterStateDeadGibbed::enter_state() {
  CharacterStateDead::enter_state();
  character.burst_splatters({15, 0.5, 1, 1, 2.5, 4, 8}, splatter_dealer_.instance(), splatter_spread_);
  splatter_set(nullptr, usual_spread);
}
