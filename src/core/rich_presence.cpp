#include "core/rich_presence.h"

void steam_update_rich_presence() {}
