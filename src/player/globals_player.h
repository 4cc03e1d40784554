#pragma once

#include <string>

#include "core/progress.h"
#include "runtime/sound.h"

// The three meters, 0 to 100. At 0 the player dies.
GLOBAL_OF_PROGRESS(double, player_sanity, 100)
GLOBAL_OF_PROGRESS(double, player_toxins, 100)
GLOBAL_OF_PROGRESS(double, player_health, 100)

// Factors on what each meter loses; maps set them.
GLOBAL_OF_GAME(double, sanity_damage_multiplier, 1)
GLOBAL_OF_GAME(double, toxins_damage_multiplier, 1)
GLOBAL_OF_GAME(double, health_damage_multiplier, 1)
GLOBAL_OF_GAME(double, crawling_sanity_damage_multiplier, 1)
GLOBAL_OF_GAME(bool, no_auto_heal_sanity, false)
GLOBAL_OF_GAME(bool, no_auto_heal_toxins, false)
GLOBAL_OF_GAME(bool, no_auto_heal_health, false)

GLOBAL(double, sanity_damage, 0)       // what kills have cost since the last frame
GLOBAL(bool, pain_start, false)        // the player was hurt in this frame
GLOBAL(bool, hud_player_hurt, false)   // the portrait winces
GLOBAL(bool, player_infected, false)
GLOBAL_OF_PROGRESS(double, player_maniac_score, 0)
GLOBAL_OF_PROGRESS(bool, player_maniac_state, false)
GLOBAL_OF_GAME(double, maniac_hud_transparency, 1)

GLOBAL_OF_GAME(bool, player_allowcombat, true)
GLOBAL_OF_GAME(bool, player_allowflashlight, true)
GLOBAL_OF_PROGRESS(bool, player_run, false)
GLOBAL_OF_PROGRESS(double, player_speed_multiplier, 1)
GLOBAL_OF_PROGRESS(bool, flashlight, false)
GLOBAL(double, flashlight_flick, 0)  // units for which the flashlight still flickers

GLOBAL(double, player_noise_radius, 8)  // within which monsters hear the player

GLOBAL(bool, player_teleport, false)           // flying
GLOBAL(bool, player_teleport_previous, false)  // in the frame before
GLOBAL(int, player_is_suspected_in_teleportation, 0)  // frames after a teleport

// The player's voice: only one line at a time, and none during scripted scenes.
GLOBAL(bool, player_dialogue_enabled, false)
namespace global {
inline PlayingSound player_dialogue_current;
}

// Who was played last, for map entities, the personal hell and the death screen.
GLOBAL(std::string, global_player_sprite, "")
GLOBAL(std::string, global_player_assets_folder, "")
GLOBAL(bool, global_player_male, false)
