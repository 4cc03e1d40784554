#pragma once

#include <algorithm>
#include <limits>
#include <utility>

#include "core/globals_game.h"
#include "core/message_box.h"
#include "entities/activation_limits.h"
#include "entities/entity_object.h"
#include "entities/targets.h"
#include "runtime/clock.h"
#include "runtime/numbers.h"

// Fires again and again while it is on, by the time of the real world, which passes also while the game is frozen.
class TickEntity : public EntityObject {
  OBJECT(TickEntity, "ent_tick", EntityObject)
  SHARED_FIELDS(target, sorting, one_shot)  // e_disable: once, then it is off
  VARIABLE(double, e_tick_timer, 0)         // microseconds from one firing to the next
  VARIABLE(bool, e_tick_accumulate_activations, true)  // fires for all that it has missed
  VARIABLE(double, e_term_next_activation_time, std::numeric_limits<double>::infinity())

  TickEntity() { e_disable = false; }

  void step() override {
    if (!global::game_freeze && e_activated) entity_dojob();
  }

 protected:
  void on_activate() override {
    e_activated = !e_activated;
    if (e_activated) e_term_next_activation_time = clock_time::program_microseconds() + e_tick_timer;
  }

  // The clock starts anew with the program: a tick from a saved game must neither be silent for hours nor make up for
  // them.
  void started() override {
    const double now = clock_time::program_microseconds();
    e_term_next_activation_time = clamped(e_term_next_activation_time, now, now + std::max(0.0, e_tick_timer));
  }

  void entity_dojob() override {
    const double now = clock_time::program_microseconds();
    if (now < e_term_next_activation_time) return;
    entity_target_activation(*this, e_target);
    e_term_next_activation_time += e_tick_timer;
    if (!e_tick_accumulate_activations) e_term_next_activation_time = now + e_tick_timer;
    for (int fired = 1; e_tick_accumulate_activations && now >= e_term_next_activation_time; ++fired) {
      // After a long pause the rest follows in the next frames.
      if (fired >= std::min(global::call_in_frame_depth, most_activations_in_frame)) return tell_of_haste();
      entity_target_activation(*this, e_target);
      e_term_next_activation_time += e_tick_timer;
    }
    if (e_disable) e_activated = false;
  }

 private:
  // Told once: the clock runs on behind the box. All other times are thirtieths of a second, and 30 is soon written here.
  // A stopwatch that counts thousandths is in order, and has a lot to make up for after each pause.
  void tell_of_haste() {
    constexpr double thousandth_of_a_second = 1000;
    if (e_tick_timer >= thousandth_of_a_second || std::exchange(told_, true)) return;
    report_recoverable_fault("WARNING! ent_tick '" + e_name + "' fires a hundred times in a frame: its e_tick_timer " +
                             "counts millionths of a second");
  }
  bool told_ = false;
};
