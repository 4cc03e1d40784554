#pragma once

#include "entities/core/relay_entity.h"
#include "level/seasonal_events.h"

// Calls a seasonal event into the level: the lanterns, or Christmas.
class EventEntity : public RelayEntity {
  OBJECT(EventEntity, "ent_event", RelayEntity)
  SHARED_FIELDS(firing, delay_timer, sorting)
  VARIABLE(int, e_event, 0)  // 0 the lanterns, 1 Christmas

 protected:
  void on_activate() override {
    if (!accept_call()) return;
    switch_on_all();  // it comes to the whole level
    if (e_event == 0) event_lanterns_start();
    if (e_event == 1) event_christmas_start();
    begin_firing();
  }
};
