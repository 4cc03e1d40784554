#include "newcore/character/states/attacking_states.h"

#include "newcore/character/character_body.h"
#include "newcore/character/character_object.h"
#include "newcore/combat/projectile_object.h"

CharacterStateAttacking::CharacterStateAttacking(CharacterBody& body, StateMachine& machine, AbstractState& next_state,
                                                 const AttackKind& kind)
    : CharacterState(body, body.file->animation.idle), machine_(machine), next_state_(next_state), attacks_(kind.attacks) {}

void CharacterStateAttacking::enter_state() {
  if (attacks_.empty()) return machine_.set_state(&next_state_, true, false);
  current_attack_ = &chance::choose(attacks_);
  normal_animations = scared_animations = current_attack_->animation;
  update_animation_direction(true);
  body.sprite_manager.reset_animation();
}

void CharacterStateAttacking::update_state(double step) {
  const Ref<CharacterObject> target = body.state.aggression.attacking_target();
  if (target) character.direction = direction_to(character.x, character.y, target->x, target->y);
  update_animation_direction(false);
  const bool has_ended = body.sprite_manager.play_animation(false, step);
  for (const int frame : body.sprite_manager.animation().attack_event)
    if (target && body.sprite_manager.has_entered(frame)) do_attack(*current_attack_, *target);
  if (has_ended) machine_.set_state(&next_state_, false, false);
}

void CharacterStateAttackingMelee::do_attack(const CharacterAttack& attack, CharacterObject& target) {
  if (distance_between(character.x, character.y, target.x, target.y) <= attack.damage_distance)
    target.get_damage(attack.damage, &character);
}

void CharacterStateAttackingRange::do_attack(const CharacterAttack& attack, CharacterObject& target) {
  const double direction = direction_to(character.x, character.y, target.x, target.y);
  const int number = attack.projectile_number;
  for (int i = 0; i < number; ++i) {
    const double spread = number == 1 ? 0 : attack.projectile_spread * (i / (number - 1.0) - 0.5);
    create<ProjectileObject>(character.x, character.y, character.depth, [&](ProjectileObject& projectile) {
      projectile.config_file = attack.projectile_file;
      projectile.direction = direction + spread;
    }).owner = character;
  }
}
