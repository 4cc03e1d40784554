#include "entities/world/event_entity.h"

#include "level/seasonal_events.h"

void EventEntity::on_activate() {
  if (!accept_call()) return;
  switch_on_all();  // it comes to the whole level
  if (e_event == 0) event_lanterns_start();
  if (e_event == 1) event_christmas_start();
  begin_firing();
}
