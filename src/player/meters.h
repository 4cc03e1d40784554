#pragma once

// The three things that a player can run out of.
enum class Meter { sanity, toxins, health };

bool a_meter_is_empty();

// Whether the player lives: no meter is empty, and no lantern has burnt them. The dead win nothing. Whatever ends a level,
// a lap, a run, a scene or a talk asks this first.
bool player_alive();

// Whatever hits the player then is heard and felt, but takes nothing: in a scene, behind the save menu, just back from
// the personal hell, and once the level is over.
bool player_is_spared();
bool player_can_be_hurt();  // neither spared nor in a teleport's flight

inline constexpr double low_sanity = 20;  // the player is afraid
bool hands_tremble();                     // afraid, or badly hurt

// What a blow takes from the meter, after the map's multiplier and a sigil's protection. Neither with that
// protection nor with `prevent_death` does it leave less than 1. The caller subtracts it.
double apply_buffs_and_debuffs_to_damage(double damage, Meter meter, bool prevent_death = false);

// Calls off a death in progress. The caller raises the meters.
void revive();

// A new game begins: all meters are full.
void refresh_stats();

// The player feels a monster's blow; the caller takes the damage. `cinematic` is what the player sees if they die of
// it, -1 for what was to be seen already.
void player_get_monster_damage(double shake, int cinematic, bool bleed);

void update_self_defence();  // few enough kills for the souls saved
