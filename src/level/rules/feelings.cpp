#include "level/rules/feelings.h"

#include <algorithm>

#include "console/globals_cheats.h"
#include "core/game_time.h"
#include "level/globals_achievements.h"
#include "level/globals_level.h"
#include "level/personal_hell.h"
#include "level/spawn_score.h"
#include "player/globals_player.h"
#include "player/meters.h"
#include "player/player_object.h"
#include "player/player_voices.h"
#include "render/camera_helpers.h"
#include "runtime/clock.h"
#include "runtime/numbers.h"

using namespace global;

void Feelings::run(bool player_alive) {
  panic();
  pay_for_kills(player_alive);
  feed_overlays();
  follow_the_maniac(player_alive);
  if (player_alive) feel_pain();
  suffer_infection(player_alive);
}

void Feelings::panic() {
  const double beat = 0.5 * frame_units();
  const bool panics = !in_personal_hell() && player_sanity > 0 && player_sanity <= low_sanity && player_toxins > 0;
  const int frights = panics && player_health > 0 ? clock_time::sixtieths() : 0;
  if (!panics || player_health <= 0) panic_screamer = false;
  if (panics) {
    if (frights > 0) {
      const auto strikes = [frights](int odds) {
        int struck = 0;
        for (int i = 0; i < frights; ++i) struck += chance::whole(0, odds) == 13;
        return struck > 0;
      };
      panic_screamer = strikes(50);
      if (!sound::playing("sound_playerPanicHeartbeat")) sound::play("sound_playerPanicHeartbeat");
      if (strikes(65)) hallucinate();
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

void Feelings::pay_for_kills(bool player_alive) {
  if (sanity_damage > 0 && player_alive) {
    // A maniac enjoys it.
    const double price = 13 - player_maniac_score;
    player_sanity -= price > 0 ? apply_buffs_and_debuffs_to_damage(price * sanity_damage, Meter::sanity, true)
                               : price * sanity_damage;
  }
  sanity_damage = 0;
}

void Feelings::feed_overlays() {
  const PlayerObject* player = first<PlayerObject>();
  const bool shows = player && !player->telefraged;
  const double health = shows ? player_health : 100, toxins = shows ? player_toxins : 100;
  overlay_wounds.setup(health);
  agony_wounds.setup(health);
  overlay_toxins.setup(toxins);
  agony_toxins.setup(toxins);
  agony_wounds.progress(player_alive());
  agony_toxins.progress(player_alive());
}

void Feelings::follow_the_maniac(bool player_alive) {
  if (player_maniac_score > 0 && player_alive && (restore_maniac_timer += frame_units()) > 320) {
    restore_maniac_timer = 0;
    player_maniac_score = std::max(0.0, player_maniac_score - 0.24);
  }
  if (player_maniac_score >= 16.25) player_maniac_state = true;
  if (player_maniac_score <= 13) player_maniac_state = false;

  const double fade = 0.1 * frame_units();
  if (player_maniac_state) {
    if (!sequence_enabled)
      player_sanity -= apply_buffs_and_debuffs_to_damage(0.02 * frame_units(), Meter::sanity, true);
    achiev_stat_Maniac = true;
    maniac_screen_draw = true;
    if (maniac_screen_alpha < 1) maniac_screen_alpha += fade;
  } else {
    maniac_screen_draw = maniac_screen_alpha > 0;
    if (maniac_screen_draw) maniac_screen_alpha -= fade;
  }
}

void Feelings::feel_pain() {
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

  if (pain_alpha > 0 && (painRGB += 15 * frame_units()) >= 255) pain_alpha = painRGB = 0;
  if (protecAlpha > 0) protecAlpha -= 0.1 * frame_units();
}

void Feelings::suffer_infection(bool player_alive) {
  player_infection_term = player_infected || in_personal_hell();
  if (!player_infected || !player_alive || in_personal_hell()) return;
  if (clock_time::sixtieths() > 0) camera_damage(4);
  sound::stop(player_dialogue_current);
}
