#pragma once

#include "runtime/globals.h"

namespace weapon_slot {
enum : int { none = -1, melee, fireball, plasma, shaft, slots };
}
namespace melee_weapon {
enum : int { knife, needles, wrench };
}
namespace teleport_mode {
enum : int { fly, void_ball, void_out };
}

GLOBAL_OF_GAME(int, current_spell, 0)  // the weapon_slot in hand

GLOBAL_OF_GAME(bool, inventory_melee, false)
GLOBAL_OF_GAME(bool, inventory_fireball, false)
GLOBAL_OF_GAME(bool, inventory_plasma, false)
GLOBAL_OF_GAME(int, inventory_shaft, 0)    // charges
GLOBAL_OF_GAME(int, inventory_sorcery, 0)  // charges
GLOBAL_OF_GAME(bool, inventory_teleport, false)

// Keys and the map belong to one level.
GLOBAL_OF_GAME(bool, inventory_key_steel, false)
GLOBAL_OF_GAME(bool, inventory_key_brass, false)
GLOBAL_OF_GAME(bool, inventory_key_copper, false)
GLOBAL(ListRef, inventory_key_custom, std::make_shared<List>())  // colours
GLOBAL_OF_GAME(bool, inventory_map, false)
GLOBAL_OF_GAME(int, inventory_map_score, 0)  // sacrifices made

// Modifiers owned, and the chosen one of each.
GLOBAL_OF_GAME(bool, mod_melee_knife, false)
GLOBAL_OF_GAME(bool, mod_melee_needles, false)
GLOBAL_OF_GAME(bool, mod_melee_wrench, false)
GLOBAL_OF_GAME(int, mod_fireball, 0)
GLOBAL_OF_GAME(int, mod_plasma, 0)
GLOBAL_OF_GAME(int, mod_teleport, 0)
GLOBAL_OF_GAME(int, mod_melee_current, 0)     // a melee_weapon
GLOBAL_OF_GAME(int, mod_fireball_current, 0)
GLOBAL_OF_GAME(int, mod_plasma_current, 0)
GLOBAL_OF_GAME(int, mod_teleport_current, 0)  // a teleport_mode

// Factors on the damage that weapons do.
GLOBAL_OF_GAME(double, powerup_knife, 1)
GLOBAL_OF_GAME(double, powerup_needles, 1)
GLOBAL_OF_GAME(double, powerup_wrench, 1)
GLOBAL_OF_GAME(double, powerup_fireball, 1)
GLOBAL_OF_GAME(double, powerup_plasma, 1)
