#include "custommap/custommap.h"

void custommap_clear() {}
