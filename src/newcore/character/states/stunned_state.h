#pragma once

#include "core/time_units.h"
#include "core/timer.h"
#include "newcore/character/states/character_state.h"

// Reels for a while and can do nothing. The player sees it, too.
class CharacterStateStunned : public CharacterState {
 public:
  CharacterStateStunned(CharacterBody& body, StateMachine& machine, AbstractState& next_state);
  void set_stun_duration(double duration) { stun_timer.duration = duration; }

  void enter_state() override;
  void update_state(double step) override;

  Timer stun_timer{seconds(3)};

 private:
  StateMachine& machine_;
  AbstractState& next_state_;
};
