#pragma once

#include "newcore/character/states/character_state.h"

// One blow or shot: it strikes as its animation says, once or more.
class CharacterStateAttacking : public CharacterState {
 public:
  CharacterStateAttacking(CharacterBody& body, StateMachine& machine, AbstractState& next_state, const AttackKind& kind);
  void enter_state() override;
  void update_state(double step) override;

 protected:
  virtual void do_attack(const CharacterAttack& attack, CharacterObject& target) = 0;

 private:
  StateMachine& machine_;
  AbstractState& next_state_;
  const std::vector<CharacterAttack>& attacks_;
  const CharacterAttack* current_attack_ = nullptr;
};

class CharacterStateAttackingMelee : public CharacterStateAttacking {
 public:
  using CharacterStateAttacking::CharacterStateAttacking;

 protected:
  void do_attack(const CharacterAttack& attack, CharacterObject& target) override;  // through walls, too
};

class CharacterStateAttackingRange : public CharacterStateAttacking {
 public:
  using CharacterStateAttacking::CharacterStateAttacking;

 protected:
  void do_attack(const CharacterAttack& attack, CharacterObject& target) override;
};
