#pragma once

class Instance;

// Shows above a thing that the player can use it, for one frame. The kinds of signs stand at InteractionMarker.
void show_use_marker(const Instance& thing, int kind, bool by_holding = false);
