#pragma once

#include "runtime/globals.h"

GLOBAL(bool, cheat_godmode, false)
GLOBAL(bool, cheat_noclip, false)
GLOBAL(bool, cheat_notarget, false)
GLOBAL(bool, cheat_forcehealthbars, false)
GLOBAL(bool, cheat_no_shake, false)
GLOBAL(bool, cheat_auto_pickup, false)
