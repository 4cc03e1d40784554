#include "player/player_voices.h"

#include "player/player_object.h"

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
