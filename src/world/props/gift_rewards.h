#pragma once

// Gives what a gift box holds, at its place: the player's health, supplies, a rune, a weapon, souls, or a surprise.
void give_gift(double x, double y);
