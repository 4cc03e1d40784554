#pragma once

// Reads the settings of the level from its map's properties.
void read_level_settings();

// Brings a level to life: its controllers, the view and the cursor on the player.
void create_all_basis();
void wake_all_basis();  // they never sleep, however far the view is
