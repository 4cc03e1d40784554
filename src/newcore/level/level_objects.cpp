#include "newcore/level/level_objects.h"

#include "newcore/game_controller.h"

void WalkInTriggerObject::touch_character(Instance& character) {
  if (is_activated_ || &character != new_core().player_controller.get_player_character()) return;
  is_activated_ = true;
  new_core().entity_manager.activate_by_name(target);
}
