#pragma once

// What the help screen says of a topic. It names the keys of the chosen control scheme and what the player holds.
void draw_help_page(int topic);
