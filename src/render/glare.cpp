#include "render/glare.h"

void light_set_glow(double, double) {}
void light_set_glow_cinema(double, double) {}
