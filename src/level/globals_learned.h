#pragma once

#include "core/progress.h"

// Hints that the player needs no more.
GLOBAL_OF_PROGRESS(bool, learn_move, false)
GLOBAL_OF_PROGRESS(bool, learn_run, false)
GLOBAL_OF_PROGRESS(bool, learn_sneak, false)
GLOBAL_OF_PROGRESS(bool, learn_map, false)
GLOBAL_OF_PROGRESS(bool, learn_flashlight, false)
GLOBAL_OF_PROGRESS(bool, learn_attack_knife, false)
GLOBAL_OF_PROGRESS(bool, learn_attack_needle, false)
GLOBAL_OF_PROGRESS(bool, learn_attack_wrench, false)
GLOBAL_OF_PROGRESS(bool, learn_attack, false)  // fireball
GLOBAL_OF_PROGRESS(bool, learn_attack_plasma, false)
GLOBAL_OF_PROGRESS(bool, learn_attack_shaft, false)
GLOBAL_OF_PROGRESS(bool, learn_teleball, false)
GLOBAL_OF_PROGRESS(bool, learn_voidball, false)
GLOBAL_OF_PROGRESS(bool, learn_voidout, false)
GLOBAL_OF_PROGRESS(bool, learn_sorcery, false)
GLOBAL_OF_PROGRESS(bool, learn_modif_teleport, false)
GLOBAL_OF_PROGRESS(bool, learn_modif_melee, false)
GLOBAL_OF_PROGRESS(bool, learn_modif_fireball, false)
GLOBAL_OF_PROGRESS(bool, learn_modif_plasma, false)

// What she needs to be told no more.
GLOBAL_OF_PROGRESS(bool, learn_mercy, false)   // that killing somebody harmless costs a piece of her mind
GLOBAL_OF_PROGRESS(bool, learn_solace, false)  // and what gives some of it back
GLOBAL_OF_PROGRESS(bool, learn_souls, false)   // that taking a soul's strength costs nearly all of it
