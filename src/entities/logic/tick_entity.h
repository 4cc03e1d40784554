#pragma once

#include <limits>

#include "entities/entity_object.h"

// Fires again and again while it is on, by the time of the real world, which passes also while the game is frozen.
class TickEntity : public EntityObject {
  OBJECT(TickEntity, "ent_tick", EntityObject)
  SHARED_FIELDS(target, sorting, one_shot)  // e_disable: once, then it is off
  VARIABLE(double, e_tick_timer, 0)         // microseconds from one firing to the next
  VARIABLE(bool, e_tick_accumulate_activations, true)  // fires for all that it has missed
  VARIABLE(double, e_term_next_activation_time, std::numeric_limits<double>::infinity())

  TickEntity() { e_disable = false; }

  void step() override;

 protected:
  void on_activate() override;
  void started() override;
  void entity_dojob() override;
};
