#include "player/inventory.h"

void inventory_reset() {}
