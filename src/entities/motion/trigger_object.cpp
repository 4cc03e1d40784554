#include "entities/motion/trigger_object.h"

#include "core/globals_game.h"
#include "entities/core/searched_type.h"
#include "player/globals_player.h"
#include "runtime/collision.h"

void TriggerObject::touch_player(Instance&) {
  if (e_allowplayer && (e_allowplayerintele || !global::player_teleport)) e_temp_collision = 1;
}

void TriggerObject::touch_creature(Instance&) {
  if (e_allowmonsters) e_temp_collision = 1;
}

void TriggerObject::touch_person(Instance&) {
  if (e_allownpc) e_temp_collision = 1;
}

void TriggerObject::end_step() {
  Super::end_step();
  if (e_allowcustom.empty()) return;
  const ObjectType* type = searched_type(e_allowcustom);
  if (type && collision::rectangle(area(), *type, collision::Shape::box, this)) e_temp_collision = 1;
}

bool TriggerObject::condition_holds() const {
  const bool touched = e_temp_collision == 1, untouched = e_temp_collision == 0;
  switch (e_trigger_mode) {
    case 1: return untouched;
    case 2: return touched && e_temp_last_collision == 0;
    case 3: return untouched && e_temp_last_collision == 1;
    default: return touched;
  }
}

// Judges what was gathered after the step before.
void TriggerObject::step() {
  if (global::game_freeze) return;
  if (e_activated)
    obey_request();
  else if (!cooling() && condition_holds())
    entity_activate();
  count_down();
  e_temp_last_collision = e_temp_collision;
  e_temp_collision = 0;
}

void TriggerObject::draw() {
  if (!global::developer) return;
  depth = -y - 500;
  Instance::draw();
}
