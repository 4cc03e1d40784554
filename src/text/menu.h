#pragma once

#include "text/text_table.h"

// Labels of the main menu, the pause menu, the save menu and the workshop, and the tips under the pause menu.
//
// - A label whose value is drawn beside it ends in ": "; the three volumes and the two arcade switches end in ":".
// - "Save " ends in a space: the slot's number follows it.
// - "<ENTER>" (French "<ENTRÉE>") and "<Alt>" become button pictures. A comma after "<ENTER>" vanishes with it.
namespace text {

namespace menu {
enum Id : int {
  press_enter, new_game, load_game, autosave, empty_slot, saved_game, back, options, tutorials, on, off,
  hud, classic, simplified, accurate, disabled,
  controls, controls_classic, controls_rpg, controls_shooter, controls_one_tap,
  language, language_name, quit, windowed, violence, warning, saves_outdated, hint,
  font, sound_volume, abstract,
  camera, camera_follows_cursor, camera_classic,
  arcade, customize_character, challenges, custom_levels, statistics, default_run,
  body, hooves, horn, wings, mane, tail, done, color, outline, male, female, yes, no, eyes, name, gender,
  general, combat, items, sorcery, deaths, personal_hell,
  classic_advanced,
  edit_character, save_character, load_character, reset_character, delete_character,
  music_volume, random_run, graphics_settings,
  shadows, shadows_static, shadows_dynamic, shadows_basic, shadows_disabled,
  audio_settings, game_settings, lanterns_invasion,
  arcade_music, arcade_music_dynamic, arcade_music_classic, arcade_music_playlist,
  flashlight, flashlight_classic, flashlight_realistic,
  takes_effect_later,
  glare, glare_disabled, glare_classic, glare_cinematic,
  noise, noise_big, noise_small, noise_disabled,
  score, monster_health, time, arcade_only, gui, inspector,
  too_young_to_die, about_chicken, not_too_rough, about_easy, hurt_me_plenty, about_normal,
  ultra_violence, about_hard, nightmare_indeed, about_nightmare,
  chicken, easy, normal, hard, nightmare,
  camera_follows_player, resolution, game_speed, rendering, rendering_cpu, rendering_gpu, voice_volume,
  hd, hd_advanced,
  gamepad, gamepad_auto, gamepad_playstation, gamepad_xbox, gamepad_generic, gamepad_unified,
  count
};
extern const TextRow<count> EVERY_LANGUAGE(menu);
}  // namespace menu
extern const TextTable<menu::count> menu_text;

namespace pause {
enum Id : int {
  resume, load_game, options, leave,
  tip_flashlight, tip_souls, tip_darkness, tip_sacrifices, tip_lanterns, tip_plants, tip_secrets, tip_secret_weapons,
  tip_teleport, tip_maniac, tip_panic, tip_projectiles, tip_charging, tip_shaft, tip_courage,
  count
};
extern const TextRow<count> EVERY_LANGUAGE(pause);
}  // namespace pause
extern const TextTable<pause::count> pause_text;

namespace save_menu {
enum Id : int { empty_slot, saved_game, back, count };
extern const TextRow<count> EVERY_LANGUAGE(save);
}  // namespace save_menu
extern const TextTable<save_menu::count> save_text;

namespace workshop {
enum Id : int {
  create_item, update_item, back_to_menu,
  title, description, preview, visibility, tags, folder, cancel, publish, change_note,
  count
};
extern const TextRow<count> EVERY_LANGUAGE(workshop);
}  // namespace workshop
extern const TextTable<workshop::count> workshop_text;

}  // namespace text
