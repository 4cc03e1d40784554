#include "entities/world/interact_entity.h"

#include <algorithm>
#include <iterator>

#include "core/game_time.h"
#include "core/globals_game.h"
#include "runtime/numbers.h"

struct InteractEntity::Rule {
  enum Way { loop_forward, loop_backward, forward, backward, there_and_back, frame_forward, frame_backward };
  Way way;
  bool fires_first = false;  // as a play begins; or, there and back, at the far end
  bool fires_last = true;    // as it ends; or at the near end
  bool once = false;         // then it blocks
};

// By the number that maps use. Any other has no animation.
constexpr InteractEntity::Rule InteractEntity::rules[] = {
    {.way = Rule::loop_forward},
    {.way = Rule::forward},
    {.way = Rule::forward, .once = true},
    {.way = Rule::forward, .fires_first = true},
    {.way = Rule::forward, .fires_first = true, .once = true},
    {.way = Rule::loop_backward},
    {.way = Rule::backward},
    {.way = Rule::backward, .once = true},
    {.way = Rule::backward, .fires_first = true},
    {.way = Rule::backward, .fires_first = true, .once = true},
    {.way = Rule::there_and_back, .fires_first = true},
    {.way = Rule::there_and_back, .fires_first = true, .fires_last = false},
    {.way = Rule::there_and_back},
    {.way = Rule::frame_forward},
    {.way = Rule::frame_forward, .once = true},
    {.way = Rule::frame_backward},
    {.way = Rule::frame_backward, .once = true},
};

InteractEntity::InteractEntity() {
  e_mask = "spr_dev_cycler";
  e_usedistance = 32;
}

void InteractEntity::on_activate() {
  e_activated = e_stack_activations || !e_activated;
  e_term_activations_count = e_stack_activations ? whole_of(e_term_activations_count + 1.0) : e_activated;
}

void InteractEntity::step() {
  if (global::game_freeze) return;
  take_shape();
  if (e_block) return;
  if (cooling())
    e_activated = false;
  else if (e_activated && e_interact_type >= 0 && e_interact_type < std::ssize(rules))
    play(rules[e_interact_type], e_sprite.frames);
  else if (e_activated)
    act_without_animation();
  count_down();
}

void InteractEntity::end_step() {
  Super::end_step();
  if (global::game_freeze || !seen() || e_block || e_activated || !e_allowplayer || e_toggle) return;
  if (used()) entity_activate();
}

void InteractEntity::play(const Rule& rule, double frames) {
  const double last = frames - 1;
  const bool frame_by_frame = rule.way == Rule::frame_forward || rule.way == Rule::frame_backward;
  if (frames <= 1 && !frame_by_frame) return rule.way == Rule::loop_forward ? entity_setchain() : finish(rule);
  switch (rule.way) {
    case Rule::loop_forward: return loop_forward(frames);
    case Rule::loop_backward: return loop_backward(frames);
    case Rule::forward: return play_forward(rule, last);
    case Rule::backward: return play_backward(rule, frames);
    case Rule::there_and_back: return go_there_and_back(rule, last);
    case Rule::frame_forward:
    case Rule::frame_backward: return step_frames(rule, last);
  }
}

// A loop goes on until something stops it.
void InteractEntity::loop_forward(double frames) {
  e_sprite.image += frame_units() * e_sprite.anim;
  if (e_sprite.image > frames - 1) fire_once_a_pass();
  if (e_sprite.image >= frames) begin_pass(0);
}

void InteractEntity::loop_backward(double frames) {
  e_sprite.image -= frame_units() * e_sprite.anim;
  if (e_sprite.image < 1) fire_once_a_pass();
  if (e_sprite.image < 0) begin_pass(frames);
}

void InteractEntity::play_forward(const Rule& rule, double last) {
  if (e_term_anim) begin_pass(0);
  if (rule.fires_first && e_sprite.image == 0) entity_setchain();
  e_sprite.image += frame_units() * e_sprite.anim;
  const bool runs_over = rule.fires_first && rule.once;  // the last frame is seen, too, before it ends
  if (runs_over ? e_sprite.image <= last : e_sprite.image < last) return;
  e_sprite.image = last;
  e_term_anim = true;
  finish(rule);
}

// From behind the last frame to the second; then it shows the first.
void InteractEntity::play_backward(const Rule& rule, double frames) {
  if (e_term_anim) begin_pass(frames);
  if (e_sprite.image <= 1) return begin_pass(frames);
  if (rule.fires_first && e_sprite.image > frames - 1) fire_once_a_pass();
  e_sprite.image -= frame_units() * e_sprite.anim;
  if (e_sprite.image > 1) return;
  e_sprite.image = 0;
  e_term_anim = true;
  finish(rule);
}

// e_term_anim tells that it stands at the far end.
void InteractEntity::go_there_and_back(const Rule& rule, double last) {
  const double advance = frame_units() * e_sprite.anim;
  const bool there = e_term_anim;
  if (there ? e_sprite.image > 1 : e_sprite.image < last) {
    e_sprite.image += there ? -advance : advance;
    return;
  }
  e_sprite.image = there ? 0 : last;
  e_term_anim = !there;
  finish(rule, there ? rule.fires_last : rule.fires_first);
}

// All activations of a frame are used up at once.
void InteractEntity::step_frames(const Rule& rule, double last) {
  const bool forward = rule.way == Rule::frame_forward;
  e_term_activations_count = std::min(e_term_activations_count, most_activations_in_frame);
  while (e_term_activations_count > 0 && !e_block) {
    --e_term_activations_count;
    if (forward)
      e_sprite.image = e_sprite.image < last ? e_sprite.image + 1 : 0;
    else
      e_sprite.image = e_sprite.image > 0 ? e_sprite.image - 1 : last;
    if (forward ? e_sprite.image < last : e_sprite.image > 0) continue;
    e_block = rule.once;
    entity_setchain();
  }
  e_term_activations_count = 0;
  e_activated = false;
}

// Its target is fired only after a delay.
void InteractEntity::act_without_animation() {
  entity_set_delay_and_refresh();
  play_sound_here();
  e_activated = false;
}

void InteractEntity::begin_pass(double frame) {
  e_sprite.image = frame;
  e_term_anim = false;
  e_term_additional_anim = true;
}

void InteractEntity::fire_once_a_pass() {
  if (!e_term_additional_anim) return;
  e_term_additional_anim = false;
  entity_setchain();
}

void InteractEntity::finish(const Rule& rule, bool fires) {
  e_activated = false;
  e_block = rule.once;
  if (fires) entity_setchain();
}

void InteractEntity::entity_setchain() {
  if (!accept_call()) return;
  play_sound_here();
  begin_firing();
}
