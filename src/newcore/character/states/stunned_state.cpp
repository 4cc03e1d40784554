#include "newcore/character/states/stunned_state.h"

#include "newcore/character/character_body.h"
#include "newcore/character/character_object.h"
#include "newcore/game_controller.h"

CharacterStateStunned::CharacterStateStunned(CharacterBody& body, StateMachine& machine, AbstractState& next_state)
    : CharacterState(body, body.file->animation.stunned), machine_(machine), next_state_(next_state) {}

void CharacterStateStunned::enter_state() {
  CharacterState::enter_state();
  stun_timer.start_timer();
  if (!character.is_player) return;
  new_core().player_gui.concussion.start();
  new_core().camera.stunned.start(stun_timer.duration);
}

void CharacterStateStunned::update_state(double step) {
  play_in_a_loop(step);
  if (stun_timer.update(step)) machine_.set_state(&next_state_, true, false);
}
