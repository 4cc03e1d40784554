#pragma once

#include <string_view>

#include "core/known_name.h"

// What the distribution service counts for the player through all games.
inline constexpr std::string_view statistic_names[] = {
    "STAT_KILLS", "STAT_PLANTS", "STAT_PANIC", "STAT_SOUL_SAVE", "STAT_SOUL_KILL", "STAT_TELEFRAGS", "STAT_SNIPER",
    "STAT_TELESUICIDE", "STAT_KILLS_NORMAL", "STAT_KILLS_GIBBED", "STAT_KILLS_SHAFT", "STAT_KILLS_MELEE",
    "STAT_ITEMS", "STAT_BANDAGES", "STAT_WEAPONS", "STAT_KEYS", "STAT_DEATH", "STAT_DEATH_PSY", "STAT_DEATH_TOXIC",
    "STAT_DEATH_PHYS", "STAT_PERSONAL_SHARDS", "STAT_PERSONAL_REVIVE", "STAT_PERSONAL_DEATHS", "STAT_RUNES",
    "STAT_MAPS", "STAT_ITEMS_SORCERY", "STAT_SAVES", "STAT_LOADS", "STAT_SECRETS", "STAT_LEVELS", "STAT_CUSTOMLEV",
    "STAT_SOUL_ABSORB", "STAT_DEATH_LANT", "STAT_DEATHRUN", "STAT_RANDOMRUN", "STAT_MEDKITS", "STAT_GASKILLS",
    "STAT_CUSTOMLANTERN", "STAT_GIFTS", "STAT_KILLS_SILENT", "STAT_KILLS_EXPLOSED",
};

using Statistic = KnownName<statistic_names>;

// Unless the game was cheated in.
void count_statistic(Statistic statistic, int amount = 1);
void keep_record(Statistic statistic, int value);  // only ever rises

void steam_clear_stats_all(bool force = false);  // asks first, unless forced
