#pragma once

// Tells the distribution service what the player is doing.
void steam_update_rich_presence();
