#include "custommap/custommap.h"

bool custommap_load() { return false; }
void custommap_clear() {}
