#include "player/combat_conditions.h"

#include "core/globals_game.h"
#include "level/globals_level.h"
#include "player/globals_inventory.h"
#include "player/globals_player.h"
#include "player/meters.h"
#include "player/player_object.h"
#include "save/globals_save.h"

bool combat_allowed() {
  return exists<PlayerObject>() && player_alive() && global::player_allowcombat && !global::game_freeze &&
         !global::sequence_enabled && !global::player_infected && !global::gui_save;
}

bool weapon_owned() { return global::inventory_melee || global::inventory_fireball || global::inventory_plasma; }
