#pragma once

#include "entities/core/relay_entity.h"

// Passes on every so manieth activation. Once only, unless e_refresh says otherwise.
class CounterEntity : public RelayEntity {
  OBJECT(CounterEntity, "ent_counter", RelayEntity)
  SHARED_FIELDS(activation, sorting, timers)
  VARIABLE(int, e_counter, 1)  // the goal
  VARIABLE(bool, e_counter_reset, true)  // counts from 0 again at the goal; or passes on all that follow
  VARIABLE(int, e_term_counter, 0)

  CounterEntity() { e_refresh = -1; }

 protected:
  bool lets_pass() override;
};
