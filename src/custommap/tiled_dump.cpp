#include "custommap/tiled_dump.h"

std::string gm_to_tiled_dump(const TiledDump&) { return ""; }
