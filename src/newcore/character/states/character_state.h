#pragma once

#include "core/state_machine.h"
#include "newcore/character/character_file.h"

class CharacterObject;
struct CharacterBody;

// What a character does, as long as it does it. Its animation follows where it looks and whether it is afraid.
class CharacterState : public AbstractState {
 public:
  CharacterState(CharacterBody& body, const AnimationSides& normal_animations, const AnimationSides& scared_animations);
  CharacterState(CharacterBody& body, const Animations::Mood& animations)
      : CharacterState(body, animations.regular, animations.scared) {}

  void enter_state() override;
  void draw_state(double x, double y) override;

 protected:
  void update_animation_direction(bool force);  // by force another variant may be chosen
  void play_in_a_loop(double step);

  CharacterBody& body;
  CharacterObject& character;
  const AnimationSides *normal_animations, *scared_animations;

 private:
  std::size_t previous_side_ = 0;
  bool previous_is_scared_ = false;
};

class CharacterStateStanding : public CharacterState {
 public:
  explicit CharacterStateStanding(CharacterBody& body);
  void update_state(double step) override { play_in_a_loop(step); }
};
