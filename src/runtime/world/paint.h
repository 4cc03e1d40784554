#pragma once

// Runs the draw and draw_gui events, each exactly once, by depth: larger first, the oldest first at equal depths.
// Layers and particle systems are drawn at their own depths among them.
void paint_frame();
