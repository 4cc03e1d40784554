#pragma once

#include <span>

#include "runtime/sound.h"

class PlayerObject;

// Gives the player's character its voice: pain, panic and death differ between men and women.
void take_voice(PlayerObject& player, bool male);

// Says one of the lines, whatever else is being said.
void player_says(std::span<const Sound> lines);

// The same in passing, once in so many occasions. Players in the arcade, the dead, and those who speak already don't.
void player_remarks(std::span<const Sound> lines, int occasions = 1);

// She is saying words just now. A cry has none.
bool player_speaks();

void hallucinate();  // a voice that nobody else hears
