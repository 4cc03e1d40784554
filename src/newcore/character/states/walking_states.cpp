#include "newcore/character/states/walking_states.h"

#include <cmath>

#include "newcore/character/character_body.h"
#include "newcore/character/character_object.h"
#include "newcore/character/material_object.h"
#include "runtime/collision.h"

namespace {

// Stops on the way where one step leads beyond.
void stay_within(Tracked<double>& place, double previous, double goal) {
  if ((previous < goal && goal < place) || (place < goal && goal < previous)) place = goal;
}

}  // namespace

CharacterStateOnFoot::CharacterStateOnFoot(CharacterBody& body) : CharacterState(body, body.file->animation.walking) {}

void CharacterStateOnFoot::move_feet(double speed, double step) {
  CharacterSprite& sprite = body.sprite_manager;
  sprite.set_current_frame(
      std::fmod(sprite.current_frame + speed * step * sprite.animation().speed, sprite.get_frame_number()));
  update_animation_direction(sprite.has_entered(0));
  for (const int frame : sprite.animation().step_sound) {
    if (!sprite.has_entered(frame)) continue;
    const auto* floor = collision::point<MaterialObject>(character.x, character.y, collision::Shape::box);
    if (!floor || floor->z != character.z) continue;
    const auto sounds = body.file->sounds.steps.find(floor->material_name);
    if (sounds != body.file->sounds.steps.end() && !sounds->second.empty())
      body.audio_manager.play_sound(sounds->second, speed / 4, 240);
  }
}

CharacterStateWalking::CharacterStateWalking(CharacterBody& body, StateMachine& machine, AbstractState* next_state)
    : CharacterStateWalking(body, machine, next_state, body.config.walking_multiplier) {}

CharacterStateWalking::CharacterStateWalking(CharacterBody& body, StateMachine& machine, AbstractState* next_state,
                                             double pace)
    : CharacterStateOnFoot(body),
      machine_(machine),
      standing_(body),
      next_state_(next_state ? next_state : &standing_),
      state_movement_speed_(body.config.default_speed * pace) {}

CharacterStateRunning::CharacterStateRunning(CharacterBody& body, StateMachine& machine, AbstractState* next_state)
    : CharacterStateWalking(body, machine, next_state, body.config.running_multiplier) {}

CharacterStateSneaking::CharacterStateSneaking(CharacterBody& body, StateMachine& machine, AbstractState* next_state)
    : CharacterStateWalking(body, machine, next_state, body.config.sneaking_multiplier) {}

void CharacterStateWalking::enter_state() {
  body.movement.set_movement_speed(state_movement_speed_);
  update_animation_direction(true);
}

void CharacterStateWalking::update_state(double step) {
  if (has_arrived()) return;
  body.movement.set_movement_speed(state_movement_speed_);
  body.movement.do_walk(step);
  move_feet(state_movement_speed_, step);
  if (has_arrived()) return;
  stay_within(character.x, character.xprevious, body.movement.destination.x);
  stay_within(character.y, character.yprevious, body.movement.destination.y);
}

void CharacterStateWalking::exit_state() { body.movement.set_movement_speed(0); }

bool CharacterStateWalking::has_arrived() {
  if (!body.movement.has_arrived()) return false;
  machine_.set_state(next_state_, true, false);
  return true;
}

void CharacterStateWalkingManual::apply_axis_movement(double across, double down) {
  axis_x_ = clamped(across, -1, 1);
  axis_y_ = clamped(down, -1, 1);
}

void CharacterStateWalkingManual::update_state(double step) {
  if (axis_x_ == 0 && axis_y_ == 0) return go_to_previous_state(true, false);
  move_feet(body.movement.get_movement_speed(), step);
  axis_x_ = axis_y_ = 0;
}
