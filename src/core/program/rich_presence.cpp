#include "core/program/rich_presence.h"

#include <string>

#include "core/globals_service.h"
#include "custommap/custommap.h"
#include "custommap/globals_custommap.h"
#include "level/campaign.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "runtime/room.h"
#include "runtime/service.h"

using namespace global;

namespace {

// What the service calls the player's whereabouts outside the story's levels.
constexpr struct {
  Room room;
  const char* name;
} elsewhere[] = {
    {"rm_menu_main", "#Status_AtMainMenu"},
    {"rm_menu_logo", "#Status_AtTheLogo"},
    {"rm_menu_totalstats", "#Status_AtTotalStats"},
    {"rm_menu_workshop", "#Status_AtWorkshop"},
    {"rm_menu_deathScreen", "#Status_Dead"},
    {"rm_credits", "#Status_AtCredits"},
    {"rm_custommap", "#Status_OnCustomMap"},
    {"rm_devroom", "#Status_InDevRoom"},
    {"rm_disclaimer", "#Status_AtWarning"},
    {"rm_entitytest", "#Status_InEntityRoom"},
    {"rm_import_from_tiled", "#Status_TiledImport"},
    {"rm_langmenu", "#Status_AtLangMenu"},
    {"rm_monstertest", "#Status_AtMonsterTest"},
    {"rm_level_balet", "#Status_AtBallet"},
    {"rm_level_personalHell", "#Status_AtPersonalHell"},
};

const char* whereabouts() {
  if (const Level* level = level_in(room::current()))
    return gamemode_arcade && level->in_the_arcade ? level->in_the_arcade : level->whereabouts;
  for (const auto& known : elsewhere)
    if (known.room == room::current()) return known.name;
  return "";
}

const char* mode() {
  if (level_lantern) return "GameModeLanterns";
  if (gamemode_deathrun > 0) return "GameModeDeathrun";
  return gamemode_arcade ? "GameModeArcade" : "GameModeStory";
}

std::string shown_name(const std::string& map) {
  return remove_hidden_prefix_from_custommap_name(custommap_get_name(map));
}

std::string name_of_map() {
  if (entry_custommap_name.empty()) return shown_name(custommap_name);
  const std::string entry = shown_name(entry_custommap_name);
  return rich_presence_show_only_entry_custommap_name ? entry : entry + ", " + shown_name(custommap_name);
}

}  // namespace

void steam_update_rich_presence() {
  if (gamemode_deathrun > 0) service::set_presence("deathrun", std::to_string(gamemode_deathrun));
  service::set_presence("gamemode", mode());
  if (room::current() == Room("rm_custommap")) service::set_presence("mapname", name_of_map());
  steam_presence = whereabouts();
  service::set_presence("steam_display", steam_presence);
}
