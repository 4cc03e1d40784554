#pragma once

#include "runtime/asset.h"

// What portals look and sound like when somebody passes.
void portal_flash(double x, double y);
Sound sound_of_portals();
