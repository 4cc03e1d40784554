#pragma once

// Empties the player's bags for a new game.
void inventory_reset();
void empty_bags();  // at any other time
