#pragma once

#include <optional>

#include "newcore/character/states/idle_state.h"
#include "newcore/character/states/scared_state.h"

// Goes where its friend goes, at the friend's pace, and makes way when the friend turns back.
class CharacterStateFollowing : public AbstractState {
 public:
  explicit CharacterStateFollowing(CharacterBody& body);

  void set_following_target(CharacterObject& target);
  bool following_target_is_reachable() const;  // alive, and seen lately
  CharacterObject* following_target() const { return following_target_; }

  void enter_state() override;
  void update_state(double step) override;
  void draw_state(double x, double y) override { machine_.current_state->draw_state(x, y); }
  void exit_state() override;

  Timer forget_timer{seconds(5)};

 private:
  AbstractState* choose_pace(CharacterObject& target, double distance);
  bool step_aside(const CharacterObject& target, double distance, double step);

  CharacterBody& body_;
  Ref<CharacterObject> following_target_;
  StateMachine machine_;
  CharacterStateIdle idle_;
  CharacterStateWalking walking_;
  CharacterStateRunning running_;
  CharacterStateSneaking sneaking_;
  CharacterStateScared scared_;
  Position previous_target_;
  std::optional<double> avoids_;  // the friend, in which direction from their way
};
