#pragma once

#include "newcore/character/states/idle_state.h"
#include "newcore/character/states/stunned_state.h"

// Somebody leads it.
class CharacterStateControlled : public AbstractState {
 public:
  explicit CharacterStateControlled(CharacterBody& body);

  void enter_state() override;
  void update_state(double step) override { machine_.update_state(step); }
  void draw_state(double x, double y) override { machine_.current_state->draw_state(x, y); }
  void exit_state() override;

  void walk(double across, double down);  // the body has been moved; now it shows
  void be_stunned(double duration);
  bool is_walking() const { return machine_.is_state(&walking_); }
  bool is_stunned() const { return machine_.is_state(&stunned_); }

 private:
  CharacterObject& character_;
  StateMachine machine_;
  CharacterStateIdle idle_;
  CharacterStateWalkingManual walking_;
  CharacterStateStunned stunned_;
};
