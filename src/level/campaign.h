#pragma once

#include <algorithm>
#include <iterator>

#include "core/position.h"
#include "runtime/asset.h"

// The story's levels, in its order, and what the game says of them beside their maps. It ends in one of the last two, or
// where it began.
struct Level {
  Room room;
  int card;                   // its picture beside saved games
  int arcade_music;           // its set of pieces; -1: any
  const char* whereabouts;    // as the service calls them
  const char* in_the_arcade;  // null: the same
  Position everything_fits = {};  // where all that it has can be gathered; none: where the player stands
};
inline constexpr Level campaign[] = {
    {"rm_level_intro", 1, 5, "#Status_AtIntroStory", "#Status_AtIntroArcade"},
    {"rm_level_mansion", 2, 2, "#Status_InMansion", nullptr, {398, 1195}},
    {"rm_level_industrial", 3, 4, "#Status_AtIndustrial", nullptr, {95, 113}},
    {"rm_level_cave", 4, 1, "#Status_InCave", nullptr, {195, 185}},
    {"rm_level_crystal", 14, 7, "#Status_InCrystal", nullptr, {1530, 120}},
    {"rm_level_graveyard", 5, 3, "#Status_OnGraveyard", nullptr, {1570, 175}},
    {"rm_level_factory", 13, 10, "#Status_AtSteamMachine", nullptr, {1324, 740}},
    {"rm_level_cathedral", 6, 2, "#Status_InCathedral", nullptr, {207, 165}},
    {"rm_level_pandemonium", 7, 11, "#Status_InHellStory", "#Status_InHellArcade", {1775, 852}},
    {"rm_level_organ", 8, 6, "#Status_AtOrganStory", "#Status_AtOrganArcade"},
    {"rm_level_final", 10, 5, "#Status_AtFinalStory", "#Status_AtFinalArcade"},
    {"rm_level_outro", 11, -1, "#Status_AtOutro", nullptr},
};

// Null for a room that is none of them.
inline const Level* level_in(Room room) {
  const auto level = std::ranges::find(campaign, room, &Level::room);
  return level == std::end(campaign) ? nullptr : level;
}
