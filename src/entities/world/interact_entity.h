#pragma once

#include "core/cursor_name.h"
#include "core/variable_notes.h"
#include "entities/core/usable_entity.h"

// A thing that plays its animation when it is used, hit or set off, by one of seventeen rules, and fires its target as
// the rule says. A rule may let it act once ever: then it blocks.
class InteractEntity : public UsableEntity {
  OBJECT(InteractEntity, "ent_interact", UsableEntity)
  CURSOR_NAME(named_by_e_inspector)
  SHARED_FIELDS(activation, timers, falloff, sorting, picture, drawing_depth, inspector, solidity, shadow, use, shooter)
  SAVES_MAY_LACK("e_timer_delay", "e_timer_refresh")
  VARIABLE(int, e_interact_type, 0)  // the rule: see interact_entity.cpp
  VARIABLE(bool, e_interact_visible, true)    // and only then to be used
  VARIABLE(bool, e_stack_activations, false)  // each counts; or every other stops the animation where it is
  VARIABLE(bool, e_block, false)  // nothing moves it, until somebody clears this

  VARIABLE(int, e_term_activations_count, 0)        // that wait, for rules that go frame by frame
  VARIABLE(bool, e_term_anim, false)                // it stands where its last play has ended
  VARIABLE(bool, e_term_additional_anim, true)      // it has yet to fire in this pass

  InteractEntity();
  void step() override;
  void end_step() override;

  TAKES_HITS {
    if (!e_block && sets_off(hit)) be_set_off(hit);
  }

 protected:
  void on_activate() override;
  bool seen() const override { return Super::seen() && e_interact_visible; }

 private:
  struct Rule;
  static const Rule rules[];

  void play(const Rule& rule, double frames);
  void loop_forward(double last);
  void loop_backward(double frames);
  void play_forward(const Rule& rule, double last);
  void play_backward(const Rule& rule, double frames);
  void go_there_and_back(const Rule& rule, double last);
  void step_frames(const Rule& rule, double last);
  void act_without_animation();

  void begin_pass(double frame);
  void fire_once_a_pass();
  void finish(const Rule& rule, bool fires = true);
  void entity_setchain();
};
