#include "world/ways/trigger_secret_object.h"

void TriggerSecretObject::touch_player(Instance&) {
  if (!lets_player_act()) return;
  got_by_player = true;
  secret_found(*this);
}
