#include "newcore/character/states/character_state.h"

#include <cmath>

#include "newcore/character/character_body.h"
#include "newcore/character/character_object.h"
#include "runtime/numbers.h"

CharacterState::CharacterState(CharacterBody& body, const AnimationSides& normal_animations,
                               const AnimationSides& scared_animations)
    : body(body),
      character(body.character),
      normal_animations(&normal_animations),
      scared_animations(&scared_animations) {}

void CharacterState::enter_state() {
  update_animation_direction(true);
  body.sprite_manager.enter_animation_loop();
}

void CharacterState::draw_state(double x, double y) { body.sprite_manager.draw(x, y); }

void CharacterState::update_animation_direction(bool force) {
  const bool is_scared = character.is_scared();
  const AnimationSides& sides = is_scared ? *scared_animations : *normal_animations;
  const double angle = 360.0 / static_cast<double>(sides.size());
  const double turned = std::fmod(std::fmod(character.direction, 360) + 360 + angle / 2, 360);
  const std::size_t side = std::min(static_cast<std::size_t>(whole_of(turned / angle)), sides.size() - 1);
  if (!force && side == previous_side_ && is_scared == previous_is_scared_) return;
  previous_side_ = side;
  previous_is_scared_ = is_scared;
  const AnimationVariants& variants = sides[side];
  // The first comes twice as often as each other.
  const int pick = std::max(0, chance::whole(0, static_cast<int>(variants.size())) - 1);
  body.sprite_manager.set_animation(variants[static_cast<std::size_t>(pick)]);
}

void CharacterState::play_in_a_loop(double step) {
  update_animation_direction(body.sprite_manager.play_animation(true, step));
}

CharacterStateStanding::CharacterStateStanding(CharacterBody& body) : CharacterState(body, body.file->animation.idle) {}
