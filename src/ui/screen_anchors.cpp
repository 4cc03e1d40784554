#include "ui/screen_anchors.h"

void window_draw_borders(Color) {}
