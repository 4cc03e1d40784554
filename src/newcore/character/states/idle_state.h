#pragma once

#include "core/position.h"
#include "core/time_units.h"
#include "core/timer.h"
#include "newcore/character/character_shiver.h"
#include "newcore/character/states/walking_states.h"

// Stands about or wanders, and looks round once a second. Friends are followed, foes feared or attacked.
class CharacterStateIdle : public AbstractState {
 public:
  explicit CharacterStateIdle(CharacterBody& body);

  void enable_wandering() { is_wandering_ = true; }
  void disable_wandering() { is_wandering_ = false; }
  void enable_in_fov_analysis() { looks_round_ = true; }
  void disable_in_fov_analysis() { looks_round_ = false; }

  void enter_state() override;
  void update_state(double step) override;
  void draw_state(double x, double y) override { machine_.current_state->draw_state(x, y); }
  void exit_state() override;

  bool is_sneaking() const { return machine_.is_state(&sneaking_); }
  void stop_sneaking();
  Position wandering_position;  // where it goes

 private:
  void reset_wandering_timer();
  void wander(double step);
  Position find_wadering_destination(double distance);
  void look_round();

  CharacterBody& body_;
  StateMachine machine_;
  CharacterStateStanding standing_;
  CharacterStateSneaking sneaking_;
  CharacterShiver shivering_;
  bool is_wandering_ = true, looks_round_ = true;
  Timer wandering_timer_;
  Timer state_update_timer_;  // begins with a time of its own, so that not everybody looks up in the same frame
};
