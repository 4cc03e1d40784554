#pragma once

#include "text/text_table.h"

// The help screen: its ten topics and the pieces that its pages are made of. Key markers and live
// values stand between the pieces.
//
// - A piece before a key ends in a space, one after a key begins with a space, a comma or a full
//   stop.
// - The key lists of the three control schemes have a line for each action: markers,
//   " - ", label. A key has the same marker in all three.
namespace text {

namespace topic {
enum Id : int {
  combat, health, stealth, panic, personal_hell, sacrifices, teleportation, maniac, sorcery, controls,
  count
};
extern const TextRow<count> EVERY_LANGUAGE(topic);
}  // namespace topic
extern const TextTable<topic::count> help_paragraph;

namespace help {
enum Id : int {
  find_weapon, hold_to_attack, charges_attack, release_to_attack, find_modifiers, press_for_modifier, or_select_again,
  current_weapon, current_modifier,
  sanity_bar, toxins_bar, health_bar, bloody_looks, sanity_lost, break_free,
  find_heart, revives, shards_restore_sanity, flashlight_drives_back,
  find_teleport, press_for_teleport_modifier, key, current_teleport,
  press_to_throw_fly_ball, throws_fly_ball, press_again_to_fly, press_to_stop_flight,
  press_to_throw_void_ball, throws_void_ball, hold_to_enter_void_ball,
  hold_for_void_out, teleports,
  killing_makes_maniac, kills_restore_sanity, maniac_loses_sanity, sorcery_ends_maniac,
  find_sorcery, press_to_sing, sings, save_souls, restores_sanity, destroying_souls_heals, sorcery_lasts, seconds,
  nothing,
  current_controls, keys_classic, keys_rpg, keys_shooter,
  find_map, sacrifice_health, first_sacrifice, second_sacrifice, third_sacrifice, last_sacrifice,
  hold_to_sneak, sneaks, slow_is_quiet, stealth_hit,
  count
};
extern const TextRow<count> EVERY_LANGUAGE(help);
}  // namespace help
extern const TextTable<help::count> help_text;

}  // namespace text
