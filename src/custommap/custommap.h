#pragma once

// Reads and tests the map that custommap_name names. False when it can't be played; the player then knows why.
bool custommap_load();

// Frees what the custom map brought along.
void custommap_clear();

// From the first map of its chain, as a new game; a map that can't be played leads to the main menu.
void restart_custommap();
