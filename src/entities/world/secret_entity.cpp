#include "entities/world/secret_entity.h"

#include "player/globals_player.h"

void SecretEntity::touch_player(Instance&) {
  if (e_allowplayer && (e_allowplayerintele || !global::player_teleport)) entity_activate();
}

void SecretEntity::on_activate() {
  got_by_player = true;
  secret_found(*this);
}
