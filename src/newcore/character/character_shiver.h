#pragma once

#include "core/position.h"
#include "core/timer.h"

class CharacterSprite;

// The trembling of a frightened body: now and then, for a second or two.
class CharacterShiver {
 public:
  explicit CharacterShiver(CharacterSprite& sprite, double chance = 50);

  void set_duration(double shortest, double longest);
  void set_chance(double percent);
  void set_force(double pixels);
  void update(double step);
  void reset();  // the body stands where it stood

  bool is_shivering() const { return !timer.is_finished(); }
  Timer timer;

 private:
  void begin();

  CharacterSprite& sprite_;
  Position offset_;  // of the body at rest
  double min_duration_ = 60, max_duration_ = 120;
  double force_ = 0.5, chance_;
  Timer chance_timer_{60};
};
