#pragma once

// Forgets the last game: what the player did, learned and scored in it. The mode, the difficulty and the loaded map
// stay, and so do the meters and bags (refresh_stats, inventory_reset).
void new_game_start();
