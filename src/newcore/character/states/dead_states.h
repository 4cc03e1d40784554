#pragma once

#include "newcore/character/states/character_state.h"

// Lies there. Nobody stumbles over the dead.
class CharacterStateDead : public CharacterState {
 public:
  CharacterStateDead(CharacterBody& body, const AnimationSides& animations) : CharacterState(body, animations, animations) {}
  void enter_state() override;
  void update_state(double step) override;
  void exit_state() override;  // risen, and as good as new

 private:
  bool is_solid_ = true;  // as it was alive
};

// Torn apart by one blow.
class CharacterStateDeadGibbed : public CharacterStateDead {
 public:
  explicit CharacterStateDeadGibbed(CharacterBody& body);
  void splatter_set(const Instance* dealer, double spread);  // where the next one's blood flies
  void enter_state() override;

 private:
  static constexpr double usual_spread = 45;
  InstanceRef splatter_dealer_;
  double splatter_spread_ = usual_spread;
};
