/*
 * Copies the setting only in choose_core(), so answers stay the same between calls.
 */
#include "core/which_core.h"

#include "core/preferences.h"

static bool new_core_was_chosen = false;

bool in_new_core() { return new_core_was_chosen; }

void choose_core() { new_core_was_chosen = global::config_newcore_test; }
