#include "newcore/character/states/following_state.h"

#include <cmath>

#include "newcore/character/character_body.h"
#include "newcore/character/character_object.h"
#include "newcore/character/heights.h"
#include "newcore/game_controller.h"

namespace {

constexpr double stays_within = 16, follows_beyond = 32, far = 80;
constexpr double avoidance = 12;  // pixels between two that pass each other
constexpr double touch = 4;       // so near that one holds up the other
constexpr double left = 90, right = -90, ahead = 0;

bool sneaks(CharacterObject& other) {
  CharacterBody& body = *other.body();
  if (body.state_machine.is_state(&body.state.idle)) return body.state.idle.is_sneaking();
  const Player* player = new_core().player_controller.player_of(other);
  return player && body.state_machine.is_state(&body.state.controlled) && player->is_sneaking;
}

}  // namespace

CharacterStateFollowing::CharacterStateFollowing(CharacterBody& body)
    : body_(body), idle_(body), walking_(body, machine_), running_(body, machine_), sneaking_(body, machine_), scared_(body) {
  idle_.disable_in_fov_analysis();
  machine_.current_state = &idle_;
}

void CharacterStateFollowing::set_following_target(CharacterObject& target) {
  following_target_ = target;
  forget_timer.start_timer();
}

bool CharacterStateFollowing::following_target_is_reachable() const {
  return following_target_ && !following_target_->is_dead() && !forget_timer.is_finished();
}

void CharacterStateFollowing::enter_state() {
  machine_.current_state->enter_state();
  forget_timer.start_timer();
}

void CharacterStateFollowing::exit_state() {
  machine_.current_state->exit_state();
  following_target_ = nullptr;
}

void CharacterStateFollowing::update_state(double step) {
  if (body_.character.is_dead()) return;
  machine_.update_state(step);
  if (!body_.state_machine.is_state(this)) return;  // its fear has passed, and with it the rest
  if (body_.config.addiction != 2) forget_timer.update(step);
  if (!following_target_is_reachable()) {
    body_.state_machine.set_state(&body_.state.idle, true, false);
    return;
  }
  CharacterObject& target = *following_target_;
  const double distance = collision::gap(body_.character, target);
  AbstractState* pace = choose_pace(target, distance);
  if (distance > follows_beyond) body_.movement.set_destination(target.x, target.y);
  if (step_aside(target, distance, step)) pace = sneaks(target) ? &sneaking_ : &walking_;
  if (pace) machine_.set_state(pace, false, false);
  if (avoids_ || body_.ai.find_instance_in_fov(&target)) forget_timer.start_timer();
}

// Null: as before.
AbstractState* CharacterStateFollowing::choose_pace(CharacterObject& target, double distance) {
  if (distance <= stays_within) return cowers(target) ? static_cast<AbstractState*>(&scared_) : &idle_;
  if (distance <= follows_beyond) return nullptr;
  if (sneaks(target)) return &sneaking_;
  return distance >= far ? static_cast<AbstractState*>(&running_) : &walking_;
}

// To the side on which it stands already, or to the other; where two can't pass, ahead until they can.
bool CharacterStateFollowing::step_aside(const CharacterObject& target, double distance, double step) {
  const CharacterObject& self = body_.character;
  const Position from = std::exchange(previous_target_, {target.x, target.y});
  const bool moves = distance_between(from.x, from.y, target.x, target.y) > 0.1 * step;
  const double way = target.direction;  // whoever is held up still faces where they want to go
  const double back = direction_to(target.x, target.y, self.x, self.y);
  const Position next{target.x + offset_x(touch, way), target.y + offset_y(touch, way)};
  const bool holds_up = target.box_at(next.x, next.y).overlaps(self.box());
  const bool comes_near = holds_up || (moves && std::abs(angle_difference(way, back)) < 45);
  if (distance > follows_beyond || !comes_near) avoids_.reset();

  const auto place_at = [&](double length, double side) {
    return Position{self.x + offset_x(length, way + side), self.y + offset_y(length, way + side)};
  };
  if (comes_near && distance <= 24 && avoids_.value_or(ahead) == ahead) {
    const double apart = distance_between(target.x, target.y, self.x, self.y);
    const double off_way = -offset_y(apart, back - way);  // to the left
    const auto has_room = [&](double side) {
      const Position place = place_at(avoidance - (side == left ? off_way : -off_way), side);
      return !place_meeting_solid(self, place.x, place.y);
    };
    const double nearer = off_way > 0 ? left : right;
    avoids_ = has_room(nearer) ? nearer : has_room(-nearer) ? -nearer : ahead;
  }
  if (!avoids_) return false;
  const Position aside = place_at(avoidance, *avoids_);
  body_.movement.set_destination(aside.x, aside.y);
  return true;
}
