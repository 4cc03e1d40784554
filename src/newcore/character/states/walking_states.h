#pragma once

#include "newcore/character/states/character_state.h"

// A character on its feet: its steps sound by what the floor is made of, and others hear them.
class CharacterStateOnFoot : public CharacterState {
 protected:
  explicit CharacterStateOnFoot(CharacterBody& body);
  void move_feet(double speed, double step);
};

// To its destination, at the pace of its kind.
class CharacterStateWalking : public CharacterStateOnFoot {
 public:
  // `machine` goes on to the next state on arrival, at first to standing.
  CharacterStateWalking(CharacterBody& body, StateMachine& machine, AbstractState* next_state = nullptr);
  void set_next_state(AbstractState& state) { next_state_ = &state; }

  void enter_state() override;
  void update_state(double step) override;
  void exit_state() override;

 protected:
  CharacterStateWalking(CharacterBody& body, StateMachine& machine, AbstractState* next_state, double pace);

 private:
  bool has_arrived();

  StateMachine& machine_;
  CharacterStateStanding standing_;
  AbstractState* next_state_;
  const double state_movement_speed_;
};

class CharacterStateRunning : public CharacterStateWalking {
 public:
  CharacterStateRunning(CharacterBody& body, StateMachine& machine, AbstractState* next_state = nullptr);
};

class CharacterStateSneaking : public CharacterStateWalking {
 public:
  CharacterStateSneaking(CharacterBody& body, StateMachine& machine, AbstractState* next_state = nullptr);
};

// Led by somebody. Whoever leads moves the body and tells of it in each frame; after one without, it stops.
class CharacterStateWalkingManual : public CharacterStateOnFoot {
 public:
  explicit CharacterStateWalkingManual(CharacterBody& body) : CharacterStateOnFoot(body) {}
  void apply_axis_movement(double across, double down);
  void update_state(double step) override;

 private:
  double axis_x_ = 0, axis_y_ = 0;
};
