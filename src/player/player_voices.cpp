#include "player/player_voices.h"

#include "level/globals_gamemode.h"
#include "player/globals_player.h"
#include "player/meters.h"
#include "player/player_object.h"
#include "runtime/numbers.h"

void take_voice(PlayerObject& player, bool male) {
  if (male) {
    player.death_sound = {"sound_playerDeathPhysM", "sound_playerDeathToxicM", "sound_playerDeathFearM"};
    player.player_voice_pain_low = {"sound_playerPain_M_low1", "sound_playerPain_M_low2", "sound_playerPain_M_low3"};
    player.player_voice_pain_med = {"sound_playerPain_M_med1", "sound_playerPain_M_med2", "sound_playerPain_M_med3"};
    player.player_voice_pain_high = {"sound_playerPain_M_high1", "sound_playerPain_M_high2",
                                     "sound_playerPain_M_high3"};
    player.player_voice_pain_critical = {"sound_playerPain_M_critical1", "sound_playerPain_M_critical2",
                                         "sound_playerPain_M_critical3"};
    player.player_voice_panic = {"sound_playerPanicBreathing1M", "sound_playerPanicBreathing2M",
                                 "sound_playerPanicBreathing1M", "sound_playerPanicBreathing2M"};
  } else {
    player.death_sound = {"sound_playerDeathPhys", "sound_playerDeathToxic", "sound_playerDeathFear"};
    player.player_voice_pain_low = {"sound_playerPain_low1", "sound_playerPain_low2", "sound_playerPain_low3"};
    player.player_voice_pain_med = {"sound_playerPain_med1", "sound_playerPain_med2", "sound_playerPain_med3"};
    player.player_voice_pain_high = {"sound_playerPain_high1", "sound_playerPain_high2", "sound_playerPain_high3"};
    player.player_voice_pain_critical = {"sound_playerPain_critical1", "sound_playerPain_critical2",
                                         "sound_playerPain_critical3"};
    player.player_voice_panic = {"sound_playerPanicBreathing1", "sound_playerPanicBreathing2",
                                 "sound_playerPanicBreathing1", "sound_playerPanicBreathing2"};
  }
}

void player_says(std::span<const Sound> lines) {
  global::player_dialogue_current = sound::play(chance::choose(lines));
}

void player_remarks(std::span<const Sound> lines, int occasions) {
  if (global::gamemode_arcade || global::player_dialogue_enabled || !player_alive()) return;
  if (occasions > 1 && !chance::one_in(occasions)) return;
  global::player_dialogue_enabled = true;
  player_says(lines);
}

bool player_speaks() {
  const PlayingSound voice = global::player_dialogue_current;
  return sound::playing(voice) && sound::name(voice).starts_with("sound_player_vo_");
}

void hallucinate() {
  static constexpr Sound voices[] = {
      "sound_playerHalucination01", "sound_playerHalucination02", "sound_playerHalucination03",
      "sound_playerHalucination04", "sound_playerHalucination05", "sound_playerHalucination06",
      "sound_playerHalucination07", "sound_playerHalucination08", "sound_playerHalucination09",
      "sound_playerHalucination10", "sound_playerHalucination11", "sound_playerHalucination12",
      "sound_playerHalucination13", "sound_playerHalucination14", "sound_playerHalucination15",
  };
  sound::play(chance::choose(voices));
}
