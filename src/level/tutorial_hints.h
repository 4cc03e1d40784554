#pragma once

// The level shows how to use what was just found, one hint after another, until the player has learned it.
void tutorial_knife();
void tutorial_needles();
void tutorial_wrench();
void tutorial_fireball();
void tutorial_plasma();
void tutorial_shaft();
void tutorial_teleball();
void tutorial_voidball();
void tutorial_voidout();
void tutorial_sorcery();
void tutorial_map();
void tutorial_modifier_weapon();
void tutorial_modifier_fireball();
void tutorial_modifier_plasma();
void tutorial_modifier_teleport();
