#pragma once

#include <string_view>

#include "core/known_name.h"

// What the player can achieve, as the distribution service knows it.
inline constexpr std::string_view achievement_names[] = {
    "ACHIEVEMENT_BETA_TESTER", "ACHIEVEMENT_KILLS", "ACHIEVEMENT_PLANTS", "ACHIEVEMENT_PANIC",
    "ACHIEVEMENT_SOULS_SAVED", "ACHIEVEMENT_SOULS_KILLED", "ACHIEVEMENT_SCARFY", "ACHIEVEMENT_TELEFRAGS",
    "ACHIEVEMENT_NOMANIAC", "ACHIEVEMENT_PACIFIST", "ACHIEVEMENT_LANTERNS", "ACHIEVEMENT_MAGIC",
    "ACHIEVEMENT_PARADOX", "ACHIEVEMENT_ZADR", "ACHIEVEMENT_CLUELESS", "ACHIEVEMENT_NOSAVE", "ACHIEVEMENT_NOLOAD",
    "ACHIEVEMENT_CTRLCLASSIC", "ACHIEVEMENT_CTRLRPG", "ACHIEVEMENT_NODAMAGE", "ACHIEVEMENT_TELEPORTIST",
    "ACHIEVEMENT_THEWALL", "ACHIEVEMENT_NOFLASHLIGHT", "ACHIEVEMENT_EAGLEEYE", "ACHIEVEMENT_MASSMURDER",
    "ACHIEVEMENT_SERIALKILLER", "ACHIEVEMENT_WRENCH", "ACHIEVEMENT_BUTCHER", "ACHIEVEMENT_REAPER",
    "ACHIEVEMENT_SHARPSHOOTER", "ACHIEVEMENT_STEAMMACHINE", "ACHIEVEMENT_PARTY", "ACHIEVEMENT_MOMTELE",
    "ACHIEVEMENT_COOK", "ACHIEVEMENT_NOTELEPORT", "ACHIEVEMENT_THEEND", "ACHIEVEMENT_CHARACTER",
    "ACHIEVEMENT_CUSTOMMAPLOW", "ACHIEVEMENT_CUSTOMMAPHIGH", "ACHIEVEMENT_DEATHRUNLOW", "ACHIEVEMENT_DEATHRUNMED",
    "ACHIEVEMENT_DEATHRUN", "ACHIEVEMENT_RRUNLOW", "ACHIEVEMENT_RRUNMED", "ACHIEVEMENT_RRUNHIGH",
    "ACHIEVEMENT_LANTERNINVASION", "ACHIEVEMENT_NIGHTWRENCH", "ACHIEVEMENT_NEEDLES", "ACHIEVEMENT_GAS",
    "ACHIEVEMENT_WINDOWS", "ACHIEVEMENT_CUSTOMLANTERN", "ACHIEVEMENT_FROG", "ACHIEVEMENT_LANTERNDIE",
    "ACHIEVEMENT_GIFT", "ACHIEVEMENT_GIFTS",
};

using Achievement = KnownName<achievement_names>;

// Unless the game was cheated in. Doing it again changes nothing.
void grant_achievement(Achievement achievement);
void tell_and_grant_achievement(Achievement achievement);  // with a line in the log, whether it counts or not

// The game counts again, unless the player has made the console's complex commands their own.
void allow_achievements_again();

// For the console, whatever the game allows.
void steam_clear_achievement_all();  // asks first
void steam_give_achievement_all();
