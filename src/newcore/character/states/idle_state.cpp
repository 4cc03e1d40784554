#include "newcore/character/states/idle_state.h"

#include "newcore/character/character_body.h"
#include "newcore/character/character_object.h"
#include "newcore/character/heights.h"

CharacterStateIdle::CharacterStateIdle(CharacterBody& body)
    : body_(body),
      standing_(body),
      sneaking_(body, machine_, &standing_),
      shivering_(body.sprite_manager, 25),
      wandering_timer_(body.character.wandering_minwait),
      state_update_timer_(chance::real(seconds(1))) {
  machine_.current_state = &standing_;
}

void CharacterStateIdle::enter_state() {
  wandering_position = {body_.character.x, body_.character.y};
  machine_.current_state->enter_state();
  machine_.set_state(&standing_, false, false);
  state_update_timer_.start_timer();
  reset_wandering_timer();
}

void CharacterStateIdle::reset_wandering_timer() {
  const CharacterObject& character = body_.character;
  const int shortest = whole_of(character.wandering_minwait), longest = whole_of(character.wandering_maxwait);
  wandering_timer_.start_timer(chance::whole(shortest, std::max(shortest, longest)));
}

void CharacterStateIdle::update_state(double step) {
  machine_.update_state(step);
  if (body_.character.is_scared() || shivering_.is_shivering()) shivering_.update(step);
  if (is_wandering_ && machine_.is_state(&standing_) && body_.character.wandering_distance > 0) wander(step);
  if (!state_update_timer_.update(step)) return;
  state_update_timer_.start_timer(seconds(1));
  if (looks_round_) look_round();
}

void CharacterStateIdle::exit_state() {
  machine_.current_state->exit_state();
  shivering_.reset();
}

void CharacterStateIdle::stop_sneaking() {
  if (is_sneaking()) machine_.set_state(&standing_, true, false);
}

void CharacterStateIdle::wander(double step) {
  if (!wandering_timer_.update(step)) return;
  const Position goal = find_wadering_destination(body_.character.wandering_distance);
  if (goal.x == body_.character.x && goal.y == body_.character.y) return;
  reset_wandering_timer();
  body_.movement.set_destination(goal.x, goal.y);
  machine_.set_state(&sneaking_, false, false);
}

Position CharacterStateIdle::find_wadering_destination(double distance) {
  CharacterObject& character = body_.character;
  const Position here{character.x, character.y};
  const int reach = whole_of(distance);
  character.set_position(here.x + chance::whole(-reach, reach), here.y + chance::whole(-reach, reach));
  wandering_position = {character.x, character.y};
  const bool is_way_free =
      !collision_line_solid({wandering_position.x, wandering_position.y, here.x, here.y, &character});
  character.set_position(here.x, here.y);
  return is_way_free ? wandering_position : here;
}

void CharacterStateIdle::look_round() {
  const std::vector<CharacterObject*> seen = body_.ai.get_instances_in_fov();
  const auto living = std::ranges::find_if(seen, [](const CharacterObject* other) { return !other->is_dead(); });
  if (living == seen.end()) return;
  CharacterObject& other = **living;
  const double relationship = body_.relationship.get_relationship(other), aggression = body_.config.aggression;
  CharacterStates& state = body_.state;
  if (relationship == 1 && (body_.config.addiction == 1 || body_.config.addiction == 2)) {
    state.following.set_following_target(other);
    body_.state_machine.set_state(&state.following, true, false);
  } else if (relationship == -1 && aggression == -1) {
    state.scared.set_scare_source(&other);
    body_.state_machine.set_state(&state.scared, true, false);
  } else if (relationship == -1 && aggression == 1 && (body_.config.cruelty == 1 || !cowers(other))) {
    state.aggression.set_attacking_target(other);
    body_.state_machine.set_state(&state.aggression, true, false);
  }
}
