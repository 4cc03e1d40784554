#pragma once

// The three things that a player can run out of.
enum class Meter { sanity, toxins, health };

// What a blow takes from the meter, after the map's multiplier and a sigil's protection. Neither with that
// protection nor with `prevent_death` does it leave less than 1. The caller subtracts it.
double apply_buffs_and_debuffs_to_damage(double damage, Meter meter, bool prevent_death = false);

// Calls off a death in progress. The caller raises the meters.
void revive();

// Full meters and no keys, as a new game begins.
void refresh_stats();
