#include "core/program/rich_presence.h"

#include <string>

#include "core/globals_service.h"
#include "custommap/custommap.h"
#include "custommap/globals_custommap.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "runtime/room.h"
#include "runtime/service.h"

using namespace global;

namespace {

// What the service calls the player's whereabouts. Some levels have a name of their own in the arcade.
struct Whereabouts {
  Room room;
  const char* story;
  const char* arcade;  // null: the same
};
constexpr Whereabouts all_whereabouts[] = {
    {"rm_menu_main", "#Status_AtMainMenu", nullptr},
    {"rm_menu_logo", "#Status_AtTheLogo", nullptr},
    {"rm_menu_totalstats", "#Status_AtTotalStats", nullptr},
    {"rm_menu_workshop", "#Status_AtWorkshop", nullptr},
    {"rm_menu_deathScreen", "#Status_Dead", nullptr},
    {"rm_credits", "#Status_AtCredits", nullptr},
    {"rm_custommap", "#Status_OnCustomMap", nullptr},
    {"rm_devroom", "#Status_InDevRoom", nullptr},
    {"rm_disclaimer", "#Status_AtWarning", nullptr},
    {"rm_entitytest", "#Status_InEntityRoom", nullptr},
    {"rm_import_from_tiled", "#Status_TiledImport", nullptr},
    {"rm_langmenu", "#Status_AtLangMenu", nullptr},
    {"rm_monstertest", "#Status_AtMonsterTest", nullptr},
    {"rm_level_balet", "#Status_AtBallet", nullptr},
    {"rm_level_cathedral", "#Status_InCathedral", nullptr},
    {"rm_level_cave", "#Status_InCave", nullptr},
    {"rm_level_crystal", "#Status_InCrystal", nullptr},
    {"rm_level_factory", "#Status_AtSteamMachine", nullptr},
    {"rm_level_graveyard", "#Status_OnGraveyard", nullptr},
    {"rm_level_industrial", "#Status_AtIndustrial", nullptr},
    {"rm_level_final", "#Status_AtFinalStory", "#Status_AtFinalArcade"},
    {"rm_level_intro", "#Status_AtIntroStory", "#Status_AtIntroArcade"},
    {"rm_level_pandemonium", "#Status_InHellStory", "#Status_InHellArcade"},
    {"rm_level_organ", "#Status_AtOrganStory", "#Status_AtOrganArcade"},
    {"rm_level_mansion", "#Status_InMansion", nullptr},
    {"rm_level_outro", "#Status_AtOutro", nullptr},
    {"rm_level_personalHell", "#Status_AtPersonalHell", nullptr},
};

const char* whereabouts() {
  for (const Whereabouts& known : all_whereabouts)
    if (known.room == room::current()) return gamemode_arcade && known.arcade ? known.arcade : known.story;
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
