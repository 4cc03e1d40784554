#include "world/ways/secret.h"

#include "core/service_statistics.h"
#include "level/controller_object.h"
#include "level/globals_stats.h"
#include "level/spawn_score.h"
#include "runtime/room.h"
#include "runtime/sound.h"

void secret_comes() { ++global::stats_secrets_goal; }

void secret_found(Instance& secret) {
  ++global::stats_secrets;
  ++global::stats_secrets_total;
  for (ControllerObject& level : all<ControllerObject>()) {
    level.hud.secretMessage = true;
    level.hud.secretMessageTimer = 0;
  }
  spawn_score(secret, 125);
  sound::play("snd_menu_secret");
  count_statistic("STAT_SECRETS");
  secret.destroy();
}

void secret_leaves(bool found) {
  if (!found && !room::ending()) --global::stats_secrets_goal;
}
