#pragma once

#include <string_view>
#include <unordered_set>

// What a map for playing doesn't carry along: what things remember of the moment, and what belongs to the player or to
// this program.
namespace tiled_left_out {

inline const std::unordered_set<std::string_view> instance_variables = {
    // An entity that has begun would never begin on the new map.
    "e_term_init",
    "cached_layer", "e_temp_emitter", "e_temp_sound", "e_temp_sound_name", "e_temp_sound_begin",
    "e_temp_sound_begin_name", "e_temp_sound_end", "e_temp_sound_end_name", "e_temp_background",
    "e_temp_background_name", "e_temp_portrait", "e_temp_portrait_name", "e_temp_answer_spr", "e_temp_answer_spr_name",
    "e_temp_playing_begin", "e_temp_playing_end", "e_temp_option_spr", "e_temp_option_spr_name", "e_temp_option_target",
    "e_temp_language", "e_temp_output", "e_temp_sprite", "e_temp_sprite_name", "e_temp_mask", "e_temp_mask_name",
    "e_temp_wall", "e_temp_solid", "e_temp_npc", "e_temp_light", "e_temp_glare", "e_temp_monst", "e_temp_collision",
    "e_temp_last_collision", "e_temp_target", "e_temp_text", "e_temp_ent", "e_temp_startpos_x", "e_temp_startpos_y",
    "e_term_loop", "xx", "yy", "teleport_emitter", "audio_emitter", "wpt_path", "empty", "player_surface",
    "monster_chase_time", "wpt", "shadow_surface", "shadow_sprite", "customFollow", "lamp", "ravelampa", "ravelampb",
    "owner", "owner_id", "myDegan_ae", "color_surface", "item_sound", "e_temp_destination", "index",
    "lightCustom_sprite", "wraped_entity_activate",
    "snd_alert", "snd_pain", "snd_death", "vox_sprite", "vox_angle",  // each a variable, not an asset
};

inline const std::unordered_set<std::string_view> globals = {
    "quick_last_command_enabled", "console_complex_commands_enabled", "game_disable_achievements",
    "interaction_dialoguess_delay", "developer", "gamemode_deathrun", "gamemode_lanterns", "gamemode_randomrun",
    "personal_times", "build_runtime", "steam_app_id", "font_classic", "font_default", "font_nocthera", "font_mini",
    "custommap_name", "entry_custommap_name", "custommap_folder", "custommap_current", "custommap_assets",
    "custommap_backgrounds", "custommap_layers", "custommap_struct", "game_last_save_file", "game_loading_file",
    "level_music_current", "prefabers_last_load_prefaber", "prefabers_last_arguments", "config_sound", "config_music",
    "config_voice", "config_controls", "config_hud", "config_hints", "config_language", "config_windowed",
    "config_font", "config_camera", "config_camera_linear_move", "config_flashlight", "config_score",
    "config_healthbars", "config_time", "config_inspector", "config_gamepad_type", "config_gamepad_cursor",
    "config_resolution", "config_shadows", "config_bloom", "config_noise", "config_gamespeed", "config_voxel",
    "config_gui", "config_ignoreerrs", "config_screenshot", "config_track_entities", "config_last_custommap_folder",
    "config_last_custommap_name", "config_last_entry_custommap_name", "current_sigil", "monster_lost",
    "globals_lowercase_names", "cached_argv", "steam_workshop_folder", "workshop_custommaps",
    "workshop_custommaps_array_length", "game_verbose_error_mode",
};

}  // namespace tiled_left_out
