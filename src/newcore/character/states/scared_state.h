#pragma once

#include "core/time_units.h"
#include "core/timer.h"
#include "newcore/character/character_shiver.h"
#include "newcore/character/states/character_state.h"
#include "runtime/reference.h"

// Cowers where it is until it hasn't seen for a while what frightened it.
class CharacterStateScared : public CharacterState {
 public:
  explicit CharacterStateScared(CharacterBody& body);
  void set_scare_source(CharacterObject* source);

  void enter_state() override;
  void update_state(double step) override;
  void exit_state() override;

  CharacterShiver shivering;
  Timer state_update_timer{seconds(1)}, forget_timer{seconds(8)};

 private:
  void whimper(double step);

  Ref<CharacterObject> scare_source_;
  Timer voice_timer_;
};
