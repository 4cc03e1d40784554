#include <algorithm>

#include "console/globals_cheats.h"
#include "core/globals_game.h"
#include "core/globals_time.h"
#include "core/preferences.h"
#include "level/controller_object.h"
#include "level/game_logo.h"
#include "level/globals_achievements.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "level/globals_stats.h"
#include "level/personal_hell.h"
#include "level/seasonal_events.h"
#include "level/spawn_score.h"
#include "player/globals_player.h"
#include "player/meters.h"
#include "player/player_object.h"
#include "player/player_voices.h"
#include "render/camera_helpers.h"
#include "runtime/clock.h"
#include "runtime/numbers.h"
#include "runtime/sprites.h"
#include "save/globals_save.h"
#include "world/levelflow/level_end_object.h"

// The rules of a level, except those that have a file of their own: powers, saving, death and statistics.

using namespace global;

namespace {

constexpr double low_sanity = 20;

constexpr Sound hallucinations[] = {
    "sound_playerHalucination01", "sound_playerHalucination02", "sound_playerHalucination03",
    "sound_playerHalucination04", "sound_playerHalucination05", "sound_playerHalucination06",
    "sound_playerHalucination07", "sound_playerHalucination08", "sound_playerHalucination09",
    "sound_playerHalucination10", "sound_playerHalucination11", "sound_playerHalucination12",
    "sound_playerHalucination13", "sound_playerHalucination14", "sound_playerHalucination15",
};

}  // namespace

void ControllerObject::step() {
  if (delta_fix < 2) open();
  if (delta_fix == 2 && (!game_freeze || game_save_block)) play_by_the_rules();
}

// The first frame stands still, so that everything in the level is set up before anything acts.
void ControllerObject::open() {
  if (delta_fix++ == 0) return opening_hold_.take();
  opening_hold_.give_back();
  thaw();
}

void ControllerObject::play_by_the_rules() {
  // Whether the player lives is decided once and holds for the whole frame, whatever the rules do to the meters.
  player_alive_term = player_alive();
  if (player_alive_term) deathIsPlayed = false;
  look_for_christmas();
  recover();
  obey_god_mode();
  recover_from_hell();
  panic();
  pay_for_kills();
  map.progress();
  run_sorcery();
  feed_overlays();
  bleed_over_the_screen();
  follow_the_maniac();
  if (player_alive_term)
    feel_pain();
  else
    die();
  end_invulnerability();
  suffer_infection();
  die_by_the_lantern();
  run_runes();
  glare_at_pickups();
  save_at_the_start();
  if (flashlight_flick > 0) flashlight_flick -= delta_speed;
  if (config_noise != 0 && (noise += 0.5) > 3) noise = 0;
  count_time();
  run_save();
  show_saved_notice();
  age_secret_message();
  hud_term_monsterhp = (gamemode_arcade && config_healthbars) || cheat_forcehealthbars;
  fade_level();
  game_logo().update();
  delete_deathrun_saves();
  watch_for_achievements();
  show_hints();
}

void ControllerObject::look_for_christmas() {
  if (event_giftInit) return;
  event_giftInit = true;
  const clock_time::Date today = clock_time::local();
  if ((today.month == 12 && today.day >= 21) || (today.month == 1 && today.day <= 11)) event_christmas_start();
}

void ControllerObject::recover() {
  constexpr double speed_on_difficulty[] = {2, 2, 1, 0.5, 0.01};
  const bool known = difficulty >= 0 && difficulty < 5;
  const double time = delta_speed * (known ? speed_on_difficulty[difficulty] : 1);
  const auto recover_meter = [&](double& meter, double& timer, double time_of_a_point, bool stays) {
    if (player_alive_term && (timer += time) > time_of_a_point) {
      timer = 0;
      if (!stays) meter += 1;
    }
    meter = clamped(meter, 0, 100);
  };
  recover_meter(player_toxins, restore_toxins_timer, 25, no_auto_heal_toxins);
  recover_meter(player_sanity, restore_sanity_timer, 100, no_auto_heal_sanity);
  recover_meter(player_health, restore_health_timer, 2000, no_auto_heal_health);
}

void ControllerObject::obey_god_mode() {
  if (!cheat_godmode) return;
  if (!player_alive_term) revive();
  player_sanity = player_toxins = player_health = 100;
}

void ControllerObject::recover_from_hell() {
  if (!personal_return) return;
  const PlayerObject* player = first<PlayerObject>();
  if (!playerRaiseScream && player && !gamemode_arcade && !player_dialogue_enabled && player_alive_term &&
      chance::whole(0, 3) == 3) {
    player_dialogue_enabled = true;
    if (!player_maniac_state)
      player_says(player->player_voice_raise_low);
    else if (player_sanity > low_sanity)
      player_says(player->player_voice_raise_high);
  }
  playerRaiseScream = true;
  if (personal_points > 0) {
    personal_points -= 2 * delta_speed;
    player_sanity += 2 * delta_speed;
  }
  if (personal_points <= 0) {
    personal_points = 0;
    personal_return = false;
  }
}

void ControllerObject::panic() {
  panic_screamer = false;
  const double beat = 0.5 * delta_speed;
  if (!in_personal_hell() && player_sanity > 0 && player_sanity <= low_sanity && player_toxins > 0) {
    // Real time paces the frights, so that a fast display doesn't multiply them.
    if (player_health > 0) panic_timer.update();
    if (player_health > 0 && panic_timer.is_finished()) {
      panic_timer.start_timer();
      const auto strikes = [](int odds) { return chance::whole(0, odds) == 13; };
      panic_screamer = strikes(50);
      if (!sound::playing("sound_playerPanicHeartbeat")) sound::play("sound_playerPanicHeartbeat");
      if (strikes(65)) sound::play(chance::choose(hallucinations));
      const PlayerObject* player = first<PlayerObject>();
      if (strikes(100) && player && !player_dialogue_enabled) {
        player_dialogue_enabled = true;
        player_says(player->player_voice_panic);
      }
    }
    panicPulseAmnim += beat;
  } else if (player_sanity >= low_sanity && player_toxins > 0) {
    if (panicPulseAmnim > 0) panicPulseAmnim += beat;
  } else if (player_sanity <= 0 || player_toxins <= 0) {
    if (panicPulseAmnim < 13) panicPulseAmnim = std::min(13.0, panicPulseAmnim + beat);
  }
  if (panicPulseAmnim > 23) panicPulseAmnim = 0;
}

void ControllerObject::pay_for_kills() {
  if (sanity_damage > 0 && player_alive_term) {
    // A maniac enjoys it.
    const double price = 13 - player_maniac_score;
    player_sanity -= price > 0 ? apply_buffs_and_debuffs_to_damage(price * sanity_damage, Meter::sanity, true)
                               : price * sanity_damage;
  }
  sanity_damage = 0;
}

void ControllerObject::feed_overlays() {
  const PlayerObject* player = first<PlayerObject>();
  const bool shows = player && !player->telefraged;
  const double health = shows ? player_health : 100, toxins = shows ? player_toxins : 100;
  overlay_wounds.setup(health);
  agony_wounds.setup(health);
  overlay_toxins.setup(toxins);
  agony_toxins.setup(toxins);
  agony_wounds.progress();
  agony_toxins.progress();
}

void ControllerObject::follow_the_maniac() {
  if (player_maniac_score > 0 && player_alive_term && (restore_maniac_timer += delta_speed) > 320) {
    restore_maniac_timer = 0;
    player_maniac_score = std::max(0.0, player_maniac_score - 0.24);
  }
  if (player_maniac_score >= 16.25) player_maniac_state = true;
  if (player_maniac_score <= 13) player_maniac_state = false;

  const double fade = 0.1 * delta_speed;
  if (player_maniac_state) {
    if (!sequence_enabled)
      player_sanity -= apply_buffs_and_debuffs_to_damage(0.02 * delta_speed, Meter::sanity, true);
    achiev_stat_Maniac = true;
    maniac_screen_draw = true;
    if (maniac_screen_alpha < 1) maniac_screen_alpha += fade;
  } else {
    maniac_screen_draw = maniac_screen_alpha > 0;
    if (maniac_screen_draw) maniac_screen_alpha -= fade;
  }
}

void ControllerObject::feel_pain() {
  if (pain_start && cheat_godmode) {
    if (protecAlpha < 0.3) sound::play("snd_item_protection_hit");
    protecAlpha = 0.7;
  } else if (pain_start) {
    const PlayerObject* player = first<PlayerObject>();
    if (player && pain_alpha < 0.3) {
      sound::stop(player_dialogue_current);
      const auto& cries = player_health < 20   ? player->player_voice_pain_critical
                          : player_health < 50 ? player->player_voice_pain_high
                          : player_health < 75 ? player->player_voice_pain_med
                                               : player->player_voice_pain_low;
      if (std::ranges::none_of(cries, [](Sound cry) { return sound::playing(cry); })) player_says(cries);
      spawn_score(*player, -10);
    }
    pain_alpha = 1;
    painRGB = 0;
  }
  pain_start = false;

  if (pain_alpha > 0 && (painRGB += 15 * delta_speed) >= 255) pain_alpha = painRGB = 0;
  if (protecAlpha > 0) protecAlpha -= 0.1 * delta_speed;
}

void ControllerObject::end_invulnerability() {
  if (!personal_god || (personalreturn_timer += delta_speed) < 90) return;
  personalreturn_timer = 0;
  personal_god = false;
}

void ControllerObject::suffer_infection() {
  player_infection_term = player_infected || in_personal_hell();
  if (!player_infected || !player_alive_term || in_personal_hell()) return;
  camera_damage(4);
  sound::stop(player_dialogue_current);
}

void ControllerObject::glare_at_pickups() {
  const int frames = sprites::frames("spr_hud_hd_cell_inventory_glare");
  PickupGlare& glare = hud_item_pickup;
  for (double* frame : {&glare.melee, &glare.fireball, &glare.plasma, &glare.shaft, &glare.teleport, &glare.sorcery,
                        &glare.key_steel, &glare.key_brass, &glare.key_copper})
    if (*frame >= 0 && (*frame += 0.2 * delta_speed) >= frames) *frame = -1;
}

void ControllerObject::age_secret_message() {
  if (secretMessage && (secretMessageTimer += delta_speed) > 100) secretMessage = false;
}

void ControllerObject::fade_level() {
  const double fade = 0.075 * delta_speed;
  if (!level_completed) {
    if (level_fade_alpha > 0) level_fade_alpha -= fade;
    return;
  }
  if (level_fade_alpha < 1) level_fade_alpha += fade;
  if (level_fade_alpha < 1 || exists<LevelEndObject>()) return;
  sorcery_progress = false;
  create<LevelEndObject>(x, y, depth);
}
