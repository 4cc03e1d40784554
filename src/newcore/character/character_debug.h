#pragma once

class CharacterObject;

// Its meters, what it is about and what it sees, beside it on the screen.
void draw_character_debug(CharacterObject& character);
