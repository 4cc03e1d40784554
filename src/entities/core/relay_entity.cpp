#include "entities/core/relay_entity.h"

#include "core/globals_game.h"

void RelayEntity::on_activate() {
  if (accept_call() && lets_pass() && !cooling()) begin_firing();
}

void RelayEntity::step() {
  if (global::game_freeze) return;
  obey_request();
  count_down();
}

void RelayEntity::fire() {
  EntityObject::fire();
  play_sound();
}
