/*
 * Leaves the old state before it enters the new one.
 */
#include "core/state_machine.h"

void AbstractState::go_to_previous_state(bool force, bool remember) {
  if (previous_state && state_machine) state_machine->set_state(previous_state, force, remember);
}

void StateMachine::set_state(AbstractState* state, bool force, bool remember) {
  if (!state || (state == current_state && !force)) return;
  if (remember) {
    state->previous_state = current_state;
    state->state_machine = this;
  }
  // During exit_state() the old state is still the current one; enter_state() already finds the
  // new one there.
  current_state->exit_state();
  current_state = state;
  state->enter_state();
}
