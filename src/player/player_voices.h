#pragma once

class PlayerObject;

// Gives the player's character its voice: pain, panic and death differ between men and women.
void take_voice(PlayerObject& player, bool male);
