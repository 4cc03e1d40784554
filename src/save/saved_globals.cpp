#include "save/saved_globals.h"

#include <string>

#include "console/complex_commands.h"
#include "console/globals_console.h"
#include "core/globals_game.h"
#include "core/program/game_logo.h"
#include "runtime/dialog.h"
#include "runtime/error.h"
#include "runtime/globals.h"
#include "save/lookups.h"
#include "save/saved_value.h"

namespace {

constexpr const char* names[] = {
    "build_version", "gamemode_arcade", "gamemode_custommap", "gamemode_deathrun", "gamemode_randomrun",
    "gamemode_lanterns", "level_lantern", "custommap_name", "custommap_folder", "difficulty", "level_music",
    "level_lightmap", "level_lightmap_alpha", "level_lantern_allowed", "level_personal_hell_width",
    "level_personal_hell_height", "sorcery_progress", "rune_quad", "rune_protection", "rune_vision", "rune_nuke",
    "achiev_stat_Maniac", "achiev_stat_Cheated", "achiev_scripts_usage_warning", "game_disable_achievements",
    "achiev_stat_Murderer", "achiev_stat_Magic", "achiev_stat_saveOnce", "achiev_stat_loadOnce",
    "achiev_stat_flashlightOnce", "achiev_stat_notWrenchOnce", "achiev_stat_teleportOnce",
    "achiev_stat_ctrlNotClassic", "achiev_stat_ctrlNotRPG", "achiev_stat_damageOnce", "achiev_stat_ace_failed",
    "achiev_stat_ace_start", "achiev_stat_ace_timer", "achiev_stat_noAvid", "achiev_stat_ending", "cheat_godmode",
    "cheat_noclip", "cheat_notarget", "cheat_forcehealthbars", "cheat_no_shake", "cheat_auto_pickup", "learn_move",
    "learn_run", "learn_sneak", "learn_map", "learn_flashlight", "learn_attack_knife", "learn_attack_needle",
    "learn_attack_wrench", "learn_attack", "learn_attack_plasma", "learn_attack_shaft", "learn_teleball",
    "learn_voidball", "learn_voidout", "learn_sorcery", "learn_modif_teleport", "learn_modif_melee",
    "learn_modif_fireball", "learn_modif_plasma", "current_spell", "camera_x", "camera_y", "camera_w", "camera_h",
    "camera_angle", "camera_shake", "camera_w_hard_zoom", "camera_h_hard_zoom", "personal_times", "arcade_score",
    "player_allowcombat", "player_allowflashlight", "inventory_map_score", "player_run", "flashlight",
    "no_auto_heal_sanity", "no_auto_heal_toxins", "no_auto_heal_health", "crawling_sanity_damage_multiplier",
    "sanity_damage_multiplier", "toxins_damage_multiplier", "health_damage_multiplier", "player_sanity",
    "player_toxins", "player_health", "player_maniac_score", "player_maniac_state", "player_speed_multiplier",
    "inventory_melee", "inventory_fireball", "inventory_teleport", "inventory_sorcery", "inventory_plasma",
    "inventory_shaft", "inventory_key_steel", "inventory_key_brass", "inventory_key_copper", "inventory_map",
    "mod_melee_knife", "mod_melee_needles", "mod_melee_wrench", "mod_fireball", "mod_plasma", "mod_teleport",
    "mod_melee_current", "mod_fireball_current", "mod_plasma_current", "mod_teleport_current", "powerup_knife",
    "powerup_needles", "powerup_wrench", "powerup_fireball", "powerup_plasma", "stats_kills_goal",
    "stats_items_goal", "stats_secrets_goal", "stats_kills", "stats_items", "stats_secrets", "stats_time",
    "stats_kills_total", "stats_items_total", "stats_secrets_total", "stats_time_total", "stats_soulsave_total",
    "stats_soulkill_total", "stats_unforgiven_kills", "stats_kills_total_goal", "stats_items_total_goal",
    "stats_secrets_total_goal", "stats_100percent_kills", "stats_100percent_items", "stats_100percent_secrets",
    "sequence_enabled", "gui_hud", "unload_entities", "maniac_hud_transparency", "no_default_keys_drawing",
    "ignore_gamepad", "storage00", "storage01", "storage02", "storage03", "storage04", "storage05", "storage06",
    "storage07", "storage08", "storage09", "storage10", "storage11", "storage12", "storage13", "storage14",
    "storage15", "storage16", "storage17", "storage18", "storage19", "storage20",
    "rich_presence_show_only_entry_custommap_name", "prefabers_unique_id", "prefabers_unique_id_last",
    "injected_prefabs_auto_x", "injected_prefabs_auto_y", "last_console_command",
    "console_complex_commands_enabled_not_manually", "observer_storage", "entry_custommap_name", "level_next"
};

bool is_meter(std::string_view name) {
  return name == "player_sanity" || name == "player_toxins" || name == "player_health";
}

Value value_to_save(const std::string& name) {
  // The logo holds the level like a scene, but doesn't come back to let it go.
  if (name == "sequence_enabled") return game_logo().sequence_afterwards();
  Value value = saved_value(globals::get(name));
  // Nobody is saved dead.
  return is_meter(name) && value.number() < 1 ? Value(1) : value;
}

// The map is known before its room is entered, and who has switched off achievements by hand doesn't get them back.
bool is_left_alone(std::string_view name) {
  return name == "custommap_name" || name == "custommap_folder" ||
         (name == "game_disable_achievements" && global::console_complex_commands_enabled);
}

void read_global(const Record& stat_data, const std::string& name, SaveOrigin origin) {
  if (is_left_alone(name)) return;
  if (name == "entry_custommap_name") return globals::set(name, struct_get_protected(stat_data, name, ""));
  const Value* saved = stat_data.find(name);
  const bool must_be_there = origin == SaveOrigin::this_build && name != "level_next";
  if (!saved && must_be_there) throw Error("The file lacks \"" + name + "\"");
  if (saved && saved->defined()) globals::set(name, *saved);
  if (name == "console_complex_commands_enabled_not_manually" &&
      global::console_complex_commands_enabled_not_manually)
    enable_complex_commands("com_com_refresh_by_level_loding");
}

}  // namespace

std::span<const char* const> saved_globals() { return names; }

void game_nsave_globals(Record& stat_data) {
  for (const std::string name : names) stat_data[name] = value_to_save(name);
}

void game_nload_globals(Record& stat_data, SaveOrigin origin) {
  for (const std::string name : names) {
    try {
      read_global(stat_data, name, origin);
    } catch (const std::exception& fault) {
      debug::log("Catched error while reading save file \n" + std::string(fault.what()));
      debug::log("Nulling variable " + name);
      stat_data[name] = 0;
      globals::set(name, 0);
      global::game_events_log->push_back("global_" + name + "_nulling");
    }
  }
}
