/*
 * Lets the first player's character set off the trigger's target, and again only after whoever did
 * so last is dead or gone.
 */
#include "newcore/level/level_objects.h"

#include "newcore/game_controller.h"

void WalkInTriggerObject::touch_character(Instance& character) {
  CharacterObject* player = new_core().player_controller.get_player_character();
  if (&character != player || player->is_dead() || (activated_by_ && !activated_by_->is_dead())) return;
  activated_by_ = *player;
  new_core().entity_manager.activate_by_name(target);
}
