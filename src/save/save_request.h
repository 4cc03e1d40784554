#pragma once

inline constexpr int autosave_slot = -1;

// Asks the level to save the game, and freezes the world until that is done. A save that is under way isn't turned into
// another: false if it goes into another slot.
bool request_save(int slot);
