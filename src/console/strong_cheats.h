#pragma once

void kill_all_monsters();  // also those that sleep, and on the player's account

// Whoever was dying lives. The level cuts the meters down to what they hold.
void overfill_meters();
