#include "newcore/character/states/scared_state.h"

#include "newcore/character/character_body.h"
#include "newcore/character/character_object.h"
#include "newcore/get_chance.h"

CharacterStateScared::CharacterStateScared(CharacterBody& body)
    : CharacterState(body, body.file->animation.scared), shivering(body.sprite_manager) {}

void CharacterStateScared::set_scare_source(CharacterObject* source) {
  scare_source_ = source;
  forget_timer.start_timer();
}

void CharacterStateScared::enter_state() {
  CharacterState::enter_state();
  forget_timer.start_timer();
}

void CharacterStateScared::update_state(double step) {
  play_in_a_loop(step);
  whimper(step);
  shivering.update(step);
  if (forget_timer.update(step)) {
    body.state_machine.set_state(&body.state.idle, true, false);
    return;
  }
  if (!state_update_timer.update(step) || !body.ai.find_instance_in_fov(scare_source_)) return;
  state_update_timer.start_timer();
  forget_timer.start_timer();
}

void CharacterStateScared::exit_state() {
  scare_source_ = nullptr;
  shivering.reset();
}

void CharacterStateScared::whimper(double step) {
  if (!voice_timer_.update(step)) return;
  voice_timer_.start_timer(seconds(chance::whole(3, 5)));
  if (get_chance(50)) body.audio_manager.play_voice(body.file->sounds.scared, 1);
}
