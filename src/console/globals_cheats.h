#pragma once

#include "runtime/globals.h"

GLOBAL_OF_GAME(bool, cheat_godmode, false)
GLOBAL_OF_GAME(bool, cheat_noclip, false)
GLOBAL_OF_GAME(bool, cheat_notarget, false)
GLOBAL_OF_GAME(bool, cheat_forcehealthbars, false)
GLOBAL_OF_GAME(bool, cheat_no_shake, false)
GLOBAL_OF_GAME(bool, cheat_auto_pickup, false)
