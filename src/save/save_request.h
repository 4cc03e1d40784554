#pragma once

inline constexpr int autosave_slot = -1;

// Asks the level to save the game, and freezes the world until that is done. False where no level could do it, and
// while a save into another slot is under way.
bool request_save(int slot);
