#pragma once

bool in_personal_hell();

// Out of the personal hell, back to the moment in which the player lost their mind. Whoever has lost that memory, too,
// dies.
void game_personal_return();

// The mind heals for a while after the return. Another game knows nothing of that.
double sanity_after_recovery_from_hell();
void end_recovery_from_hell();
