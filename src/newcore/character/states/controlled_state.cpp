#include "newcore/character/states/controlled_state.h"

#include "newcore/character/character_body.h"
#include "newcore/character/character_object.h"

CharacterStateControlled::CharacterStateControlled(CharacterBody& body)
    : character_(body.character), idle_(body), walking_(body), stunned_(body, machine_, idle_) {
  idle_.disable_in_fov_analysis();
  idle_.disable_wandering();
}

void CharacterStateControlled::enter_state() {
  machine_.set_state(&idle_, false, false);
  machine_.current_state->enter_state();
  character_.is_player = true;
}

void CharacterStateControlled::exit_state() { character_.is_player = false; }

void CharacterStateControlled::walk(double across, double down) {
  walking_.apply_axis_movement(across, down);
  machine_.set_state(&walking_, false, true);
}

void CharacterStateControlled::be_stunned(double duration) {
  stunned_.set_stun_duration(duration);
  machine_.set_state(&stunned_, true, true);
}
