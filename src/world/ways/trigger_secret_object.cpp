#include "world/ways/trigger_secret_object.h"

#include "core/service_statistics.h"
#include "level/controller_object.h"
#include "level/globals_stats.h"
#include "runtime/room.h"
#include "runtime/sound.h"
#include "ui/spawn_score.h"

void TriggerSecretObject::created() { ++global::stats_secrets_goal; }

void TriggerSecretObject::step() {
  if (got_by_player) secret_set();
}

void TriggerSecretObject::touch_player(Instance&) {
  if (lets_player_act()) secret_set();
}

void TriggerSecretObject::secret_set() {
  ++global::stats_secrets;
  ++global::stats_secrets_total;
  for (ControllerObject& level : all<ControllerObject>()) {
    level.secretMessage = true;
    level.secretMessageTimer = 0;
  }
  spawn_score(*this, 125);
  sound::play("snd_menu_secret");
  count_statistic("STAT_SECRETS");
  got_by_player = true;
  destroy();
}

// One that leaves the level unfound no longer counts. The end of the room is no such case.
void TriggerSecretObject::clean_up() {
  if (!got_by_player && !room::ending()) --global::stats_secrets_goal;
}
