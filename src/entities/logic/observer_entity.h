#pragma once

#include "entities/entity_object.h"

// Fires its target when a game event happens, or has happened before anybody watched.
class ObserverEntity : public EntityObject {
  OBJECT(ObserverEntity, "ent_observer", EntityObject)
  SHARED_FIELDS(target, sorting)
  VARIABLE(int, e_observed_event, 0)  // 1 to 12: the bits of GameEvent by their number

  bool look();  // whether it fired

  void step() override;

 protected:
  void on_activate() override;

 private:
  bool e_term_step_allowed = true;  // an event seen while switching on isn't seen again in the same frame
};
