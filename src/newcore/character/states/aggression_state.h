#pragma once

#include "newcore/character/states/attacking_states.h"
#include "newcore/character/states/walking_states.h"
#include "core/time_units.h"
#include "core/timer.h"
#include "runtime/reference.h"

// Chases its foe and strikes whenever it can, until it loses sight of them.
class CharacterStateAggression : public AbstractState {
 public:
  explicit CharacterStateAggression(CharacterBody& body);

  void set_attacking_target(CharacterObject& target);
  bool attacking_target_is_reachable() const;
  CharacterObject* attacking_target() const { return attacking_target_; }

  void enter_state() override;
  void update_state(double step) override;
  void draw_state(double x, double y) override { machine_.current_state->draw_state(x, y); }
  void exit_state() override { machine_.current_state->exit_state(); }

  Timer melee_attack_timer, range_attack_timer;  // until the next attack of that kind
  Timer state_update_timer{seconds(1)}, forget_timer{seconds(5)};

 private:
  bool is_attacking() const { return machine_.is_state(&attacking_melee_) || machine_.is_state(&attacking_range_); }
  void chase();
  void trigget_attack();
  bool begin_attack(const AttackKind& kind, Timer& timer);

  CharacterBody& body_;
  Ref<CharacterObject> attacking_target_;
  StateMachine machine_;
  CharacterStateStanding standing_;
  CharacterStateWalking walking_;
  CharacterStateRunning running_;
  CharacterStateAttackingMelee attacking_melee_;
  CharacterStateAttackingRange attacking_range_;
};
