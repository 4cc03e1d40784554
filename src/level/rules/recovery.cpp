#include "level/rules/recovery.h"

#include "console/globals_cheats.h"
#include "core/game_time.h"
#include "level/globals_gamemode.h"
#include "level/globals_level.h"
#include "level/personal_hell.h"
#include "player/globals_player.h"
#include "player/meters.h"
#include "player/player_object.h"
#include "player/player_voices.h"
#include "runtime/numbers.h"

using namespace global;

namespace {

void obey_god_mode(bool player_alive) {
  if (!cheat_godmode) return;
  if (!player_alive) revive();
  player_sanity = player_toxins = player_health = 100;
}

}  // namespace

void Recovery::run(bool player_alive) {
  recover(player_alive);
  obey_god_mode(player_alive);
  recover_from_hell(player_alive);
}

void Recovery::recover(bool player_alive) {
  constexpr double speed_on_difficulty[] = {2, 2, 1, 0.5, 0.01};
  const bool known = difficulty >= 0 && difficulty < 5;
  const double time = frame_units() * (known ? speed_on_difficulty[difficulty] : 1);
  const auto recover_meter = [&](double& meter, double& timer, double time_of_a_point, bool stays) {
    if (player_alive && (timer += time) > time_of_a_point) {
      timer = 0;
      if (!stays) meter += 1;
    }
    meter = clamped(meter, 0, 100);
  };
  recover_meter(player_toxins, restore_toxins_timer, 25, no_auto_heal_toxins);
  recover_meter(player_sanity, restore_sanity_timer, 100, no_auto_heal_sanity);
  recover_meter(player_health, restore_health_timer, 2000, no_auto_heal_health);
}

void Recovery::recover_from_hell(bool player_alive) {
  if (!personal_return) return;
  const PlayerObject* player = first<PlayerObject>();
  if (!playerRaiseScream && player && !gamemode_arcade && !player_dialogue_enabled && player_alive &&
      chance::whole(0, 3) == 3) {
    player_dialogue_enabled = true;
    if (!player_maniac_state)
      player_says(player->player_voice_raise_low);
    else if (player_sanity > low_sanity)
      player_says(player->player_voice_raise_high);
  }
  playerRaiseScream = true;
  if (personal_points > 0) {
    personal_points -= 2 * frame_units();
    player_sanity += 2 * frame_units();
  }
  if (personal_points <= 0) {
    personal_points = 0;
    personal_return = false;
  }
}

// Menus and other games mustn't take the player for one who is on the way back from the hell.
void Recovery::finish() {
  player_sanity = sanity_after_recovery_from_hell();
  end_recovery_from_hell();
}

void Recovery::end_invulnerability() {
  if (!personal_god || (personalreturn_timer += frame_units()) < 90) return;
  personalreturn_timer = 0;
  personal_god = false;
}
