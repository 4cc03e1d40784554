#pragma once

#include "runtime/globals.h"

// Hints that the player needs no more.
GLOBAL(bool, learn_move, false)
GLOBAL(bool, learn_run, false)
GLOBAL(bool, learn_sneak, false)
GLOBAL(bool, learn_map, false)
GLOBAL(bool, learn_flashlight, false)
GLOBAL(bool, learn_attack_knife, false)
GLOBAL(bool, learn_attack_needle, false)
GLOBAL(bool, learn_attack_wrench, false)
GLOBAL(bool, learn_attack, false)  // fireball
GLOBAL(bool, learn_attack_plasma, false)
GLOBAL(bool, learn_attack_shaft, false)
GLOBAL(bool, learn_teleball, false)
GLOBAL(bool, learn_voidball, false)
GLOBAL(bool, learn_voidout, false)
GLOBAL(bool, learn_sorcery, false)
GLOBAL(bool, learn_modif_teleport, false)
GLOBAL(bool, learn_modif_melee, false)
GLOBAL(bool, learn_modif_fireball, false)
GLOBAL(bool, learn_modif_plasma, false)
