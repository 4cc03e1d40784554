#include "newcore/character/states/aggression_state.h"

#include "newcore/character/character_body.h"
#include "newcore/character/character_object.h"
#include "newcore/character/line_of_sight.h"

CharacterStateAggression::CharacterStateAggression(CharacterBody& body)
    : body_(body),
      standing_(body),
      walking_(body, machine_, &standing_),
      running_(body, machine_, &standing_),
      attacking_melee_(body, machine_, standing_, body.file->melee),
      attacking_range_(body, machine_, standing_, body.file->range) {
  machine_.current_state = &standing_;
}

void CharacterStateAggression::set_attacking_target(CharacterObject& target) {
  attacking_target_ = target;
  forget_timer.start_timer();
}

bool CharacterStateAggression::attacking_target_is_reachable() const {
  if (!attacking_target_ || (body_.config.cruelty != 1 && cowers(*attacking_target_))) return false;
  return !attacking_target_->is_dead() && !forget_timer.is_finished();
}

void CharacterStateAggression::enter_state() {
  if (body_.file->melee.attacks.empty() && body_.file->range.attacks.empty()) {
    body_.config.aggression = -1;  // whoever can't fight is afraid from now on
    return body_.state_machine.set_state(&body_.state.scared, true, false);
  }
  machine_.current_state->enter_state();
  forget_timer.start_timer();
  body_.audio_manager.play_voice(body_.file->sounds.alert, 1);
}

void CharacterStateAggression::update_state(double step) {
  if (body_.character.is_dead()) return;
  machine_.update_state(step);
  if (!machine_.is_state(&attacking_melee_)) melee_attack_timer.update(step);
  if (!machine_.is_state(&attacking_range_)) range_attack_timer.update(step);
  if (!is_attacking()) forget_timer.update(step);
  if (attacking_target_is_reachable()) {
    if (state_update_timer.update(step)) chase();
    if (!is_attacking()) trigget_attack();
  } else if (!is_attacking()) {
    attacking_target_ = nullptr;
    body_.state_machine.set_state(&body_.state.idle, true, false);
  }
}

void CharacterStateAggression::chase() {
  if (body_.ai.find_instance_in_fov(attacking_target_)) forget_timer.start_timer();
  if (!is_attacking()) {
    body_.movement.set_destination(attacking_target_->x, attacking_target_->y);
    machine_.set_state(body_.config.cruelty == 1 ? &running_ : &walking_, false, false);
  }
  state_update_timer.start_timer();
}

void CharacterStateAggression::trigget_attack() {
  if (begin_attack(body_.file->melee, melee_attack_timer)) {
    machine_.set_state(&attacking_melee_, false, false);
  } else if (begin_attack(body_.file->range, range_attack_timer)) {
    // Who has no free line must wait as long as if the shot had gone off.
    if (nothing_between(body_.character, *attacking_target_, body_.config.eye_height))
      machine_.set_state(&attacking_range_, false, false);
  }
}

bool CharacterStateAggression::begin_attack(const AttackKind& kind, Timer& timer) {
  const CharacterObject& self = body_.character;
  if (kind.attacks.empty() || !timer.is_finished() ||
      distance_between(self.x, self.y, attacking_target_->x, attacking_target_->y) > kind.trigger_distance)
    return false;
  state_update_timer.stop_timer();
  forget_timer.start_timer();
  timer.start_timer(seconds(chance::whole(whole_of(kind.min_wait), whole_of(kind.max_wait))));
  return true;
}
