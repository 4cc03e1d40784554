#include "world/ways/trigger_secret_object.h"

#include "player/meters.h"

void TriggerSecretObject::touch_player(Instance&) {
  if (!lets_player_act() || !player_alive()) return;
  got_by_player = true;
  secret_found(*this);
}
