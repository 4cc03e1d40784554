#include "ui/level_hud.h"

void draw_level_hud(ControllerObject&) {}
void draw_tutorial_hint(ControllerObject&) {}
