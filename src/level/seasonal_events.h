#pragma once

// Gifts and snow.
void event_christmas_start();

// Lanterns take the places of the monsters, of no more than that many, and the level goes dark.
void event_lanterns_start(int limit = 400);
