#pragma once

#include "core/progress.h"

GLOBAL_OF_PROGRESS(bool, cheat_godmode, false)
GLOBAL_OF_PROGRESS(bool, cheat_noclip, false)
GLOBAL_OF_PROGRESS(bool, cheat_notarget, false)
GLOBAL_OF_PROGRESS(bool, cheat_forcehealthbars, false)
GLOBAL_OF_PROGRESS(bool, cheat_no_shake, false)
GLOBAL_OF_PROGRESS(bool, cheat_auto_pickup, false)
