#pragma once

#include "runtime/globals.h"

GLOBAL(Font, font_classic, Font())
GLOBAL(Font, font_nocthera, Font())
GLOBAL(Font, font_mini, Font())
GLOBAL(Font, font_default, Font())  // the one that the player chose; every frame begins with it

void make_fonts();
void free_fonts();
