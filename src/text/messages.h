#pragma once

#include "text/text_table.h"

// Notices of the level HUD, the death screen, pickups, keys and doors. Maps reach this table by its
// name and its texts by their numbers, so new ones go to the end.
//
// - "#" breaks the line where a notice has several.
// - The notice about switched-off achievements ends in the name of the flag that does it.
namespace text {

namespace notice {
enum Id : int {
  press_use = 0, game_saved, press_use_to_save, use_keyboard, who_are_you, darkness_fills_you, not_suffered_enough,
  disturbing_images = 7, game_over, press_for_flashlight, secret_found, go_back, fly, abort_flight, blink,
  load_latest_save = 15, exit_to_menu, cheated, restart,
  wounds_cured = 19, wounds_cured_x2, wounds_cured_x4,
  fireball = 22, fireball_splash, fireball_blast, fireball_power, knife, knife_power, map, mass_calms, mass_maddens,
  all_cured = 31, all_cured_x2, all_cured_x4, megahealth, needles, needles_power, nuke, personality, sanity_restored,
  plasma = 40, plasma_accuracy, plasma_bounce, plasma_power, protection, quad, shaft, sorcery,
  teleport = 48, teleport_void_ball, teleport_void_out, vision, wrench, wrench_power,
  key = 54, key_brass, key_copper, key_steel, opens_elsewhere, closes_elsewhere,
  achievements_off = 60, nothing_new, scripts_used,
  count
};
extern const TextRow<count> EVERY_LANGUAGE(extras);
}  // namespace notice
extern const TextTable<notice::count> extra_misc;

}  // namespace text
