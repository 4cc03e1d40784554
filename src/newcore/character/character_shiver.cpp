#include "newcore/character/character_shiver.h"

#include "newcore/character/character_sprite.h"
#include "newcore/get_chance.h"
#include "runtime/clock.h"

CharacterShiver::CharacterShiver(CharacterSprite& sprite, double chance)
    : timer(chance::whole(60, 120)), sprite_(sprite), offset_(sprite.draw_offset), chance_(chance) {}

void CharacterShiver::set_duration(double shortest, double longest) {
  min_duration_ = std::max(0.0, shortest);
  max_duration_ = std::max(shortest, longest);
}

void CharacterShiver::set_chance(double percent) { chance_ = clamped(percent, 0, 100); }
void CharacterShiver::set_force(double pixels) { force_ = std::max(0.0, pixels); }

void CharacterShiver::update(double step) {
  if (timer.duration == 0 || force_ == 0) return;
  if (!is_shivering()) {
    if (!chance_timer_.update(step)) return;
    if (get_chance(chance_)) begin();
    chance_timer_.start_timer();
    return;
  }
  timer.update(step);
  if (is_shivering() && clock_time::sixtieths() == 0) return;
  reset();
  if (!is_shivering()) return;
  sprite_.draw_offset.x += chance::real(-force_, force_);
  sprite_.draw_offset.y += chance::real(-force_, force_);
}

void CharacterShiver::begin() {
  offset_ = sprite_.draw_offset;
  timer.start_timer(chance::whole(static_cast<int>(min_duration_), static_cast<int>(max_duration_)));
}

void CharacterShiver::reset() { sprite_.draw_offset = offset_; }
