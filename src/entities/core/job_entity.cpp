#include "entities/core/job_entity.h"

#include "core/globals_game.h"

void JobEntity::on_activate() {
  if (!accept_call()) return;
  if (!e_disable) e_activated = !e_activated;
  if (e_disable || e_activated) entity_dojob();
}

void JobEntity::step() {
  if (global::game_freeze) return;
  start();  // who wakes in the middle of a frame has had no begin of it
  if (gone()) return;
  if (e_activated) {
    entity_dojob();
    if (e_disable) e_activated = false;
  }
  count_down();
}

void JobEntity::fire() {
  EntityObject::fire();
  play_sound();
}
