#include "player/inventory.h"

#include "player/globals_inventory.h"
#include "player/globals_player.h"

using namespace global;

void inventory_reset() {
  empty_bags();
  player_run = flashlight = false;
}

void empty_bags() {
  inventory_melee = inventory_fireball = inventory_plasma = inventory_teleport = false;
  inventory_shaft = inventory_sorcery = 0;
  inventory_key_steel = inventory_key_brass = inventory_key_copper = false;
  inventory_key_custom = std::make_shared<List>();
  mod_melee_knife = mod_melee_needles = mod_melee_wrench = false;
  mod_fireball = mod_plasma = mod_teleport = 0;
  mod_melee_current = mod_fireball_current = mod_plasma_current = mod_teleport_current = 0;
  powerup_knife = powerup_needles = powerup_wrench = powerup_fireball = powerup_plasma = 1;
}
